import type { AdminOffer, OfferChanges, OfferFields } from '../../core/engine/admin-panel';

const noText = { ru: '', uz: '', en: '' };

const newOffer = (): OfferFields => ({
  partner: '',
  title: { ...noText },
  text: { ...noText },
  cta: { ru: 'Оставить заявку', uz: 'Ariza qoldirish', en: 'Apply' },
  courses: [],
  audience: [],
  priceNote: '',
  active: true,
});

/** An offer for the editor. Missing fields and languages are filled from a new offer. */
export function offerToEdit(
  offer: Partial<AdminOffer> = {},
  changed: OfferChanges = {},
): OfferFields {
  const { id: _id, leads: _leads, sort: _sort, ...fields } = offer;
  const start = newOffer();
  return {
    ...start,
    ...fields,
    ...changed,
    title: { ...start.title, ...fields.title, ...changed.title },
    text: { ...start.text, ...fields.text, ...changed.text },
    cta: { ...start.cta, ...fields.cta, ...changed.cta },
  };
}
