import { invitationReasons } from '../core/engine/game/invitation';
import { useI18n } from '../core/text';
import { Chip } from '../ui/chip';
import styles from './protection-reasons.module.css';

const hardReasons: readonly string[] = [
  'sameDevice',
  'deviceReused',
  'phoneUsed',
  'inviterBlocked',
];

/** Why an invitation is in doubt. A newer server may know reasons that this page doesn't. */
export function ProtectionReasons({ reasons }: { reasons: readonly string[] }) {
  const { t } = useI18n<'staff'>();
  if (reasons.length === 0) return null;
  return (
    <ul className={styles.reasons}>
      {reasons.map((reason) => {
        const known = invitationReasons.find((id) => id === reason);
        return (
          <li key={reason} title={known && t(`fraud.r_${known}_hint`)}>
            <Chip tone={hardReasons.includes(reason) ? 'bad' : 'plain'}>
              {known ? t(`fraud.r_${known}`) : reason}
            </Chip>
          </li>
        );
      })}
    </ul>
  );
}
