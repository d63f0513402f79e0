import { ArrowLeft } from 'lucide-react';
import { useI18n } from '../core/text';
import { IconButton } from './button';
import { goBack } from './router';
import styles from './screen-head.module.css';

interface ScreenHeadProps {
  title: string;
  /** Stands above the title. */
  kicker?: string;
  /** Stands below the title. */
  note?: string;
  /** Where the arrow leads when there is nothing to go back to. */
  back: string;
}

/** The title of a screen that another one leads to, with a back arrow. */
export function ScreenHead({ title, kicker, note, back }: ScreenHeadProps) {
  const { t } = useI18n();
  return (
    <header className={styles.head}>
      <IconButton label={t('common.back')} onClick={() => goBack(back)}>
        <ArrowLeft size={24} aria-hidden="true" />
      </IconButton>
      <div>
        {kicker && <p>{kicker}</p>}
        <h1>{title}</h1>
        {note && <p>{note}</p>}
      </div>
    </header>
  );
}
