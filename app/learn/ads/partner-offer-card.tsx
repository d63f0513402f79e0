import { Handshake } from 'lucide-react';
import { useState } from 'react';
import type { PartnerOffer } from '../../core/engine/server-config';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { LeadSheet } from './lead-sheet';
import { usePartnerOffer } from './partner-offer';
import styles from './partner-offer-card.module.css';
import { useLead } from './use-lead';

interface PartnerOfferCardProps {
  courseId: string;
}

export default function PartnerOfferCard({ courseId }: PartnerOfferCardProps) {
  const current = usePartnerOffer(courseId);
  // Keeps an offer while its form is open: an administrator may change the offers meanwhile.
  const [opened, setOpened] = useState<PartnerOffer>();
  const offer = opened ?? current;
  if (!offer) return null;
  return (
    <OfferCard
      key={offer.id}
      offer={offer}
      courseId={courseId}
      isOpen={opened !== undefined}
      setIsOpen={(isOpen) => setOpened(isOpen ? offer : undefined)}
    />
  );
}

interface OfferCardProps extends PartnerOfferCardProps {
  offer: PartnerOffer;
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
}

function OfferCard({ offer, courseId, isOpen, setIsOpen }: OfferCardProps) {
  const { L } = useI18n();
  // The form's state lives outside the sheet, so that closing the sheet doesn't lose typed text.
  const lead = useLead(offer, courseId);
  return (
    <section className={styles.card}>
      <div className={styles.offer}>
        <Handshake size={24} aria-hidden="true" />
        <div>
          <small>{offer.partner}</small>
          <b>{L(offer.title)}</b>
          <p>{L(offer.text)}</p>
        </div>
        <Button variant="secondary" size="sm" onClick={() => setIsOpen(true)}>
          {L(offer.cta)}
        </Button>
      </div>
      <LeadSheet open={isOpen} onClose={() => setIsOpen(false)} offer={offer} lead={lead} />
    </section>
  );
}
