import type { ReferralInfo } from '../../core/engine/calls';
import { useI18n } from '../../core/text';
import { FoldOut } from '../../ui/fold-out';
import page from '../../ui/page.module.css';
import styles from './invite-rules.module.css';

export const defaultMinDays = 2;

interface InviteRulesProps {
  /** Lessons that a friend has to finish. */
  need: number;
  rules?: ReferralInfo['rules'];
}

export function InviteRules({ need, rules }: InviteRulesProps) {
  const { t } = useI18n<'game'>();
  const cap = rules?.monthlyCap ?? 0;
  return (
    <section className={page.card}>
      <div className={styles.steps}>
        <h2>{t('ref.steps')}</h2>
        <ol>
          <li>{t('ref.step1')}</li>
          <li>{t('ref.step2', { n: need, m: rules?.minDays ?? defaultMinDays })}</li>
          <li>{t('ref.step3')}</li>
        </ol>
      </div>
      <div className={styles.fair}>
        <FoldOut row title={t('ref.fairTitle')}>
          <ul>
            <li>{t('ref.fair1')}</li>
            <li>{t('ref.fair2')}</li>
            <li>{t('ref.fair3')}</li>
            {cap > 0 && <li>{t('ref.fairCap', { n: cap })}</li>}
            <li>{t('ref.fair4')}</li>
          </ul>
        </FoldOut>
      </div>
    </section>
  );
}
