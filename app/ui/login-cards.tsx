import { siteUrl } from '../core/device/page-config';
import type { IssuedCredentials } from '../core/engine/school-cabinet';
import { useI18n } from '../core/text';
import { girihTile } from './art/drawings';
import mark from './art/mark-mono.svg?raw';
import { withoutProtocol } from './format';
import styles from './login-cards.module.css';
import { LoginText } from './login-text';

interface LoginCardsProps {
  credentials: readonly IssuedCredentials[];
  isStaff: boolean;
}

// One path per star: a repeated SVG pattern would be printed as a coarse picture.
const stars = Array.from({ length: 12 }, (_, i) => i * 48);

const Frieze = () => (
  <svg viewBox={`0 0 ${stars.length * 48} 48`} aria-hidden="true">
    {stars.map((x) => (
      <path key={x} d={girihTile} transform={`translate(${x})`} />
    ))}
  </svg>
);

/** Printed cards with login and password to cut out, one for each account. */
export function LoginCards({ credentials, isStaff }: LoginCardsProps) {
  const { t } = useI18n<'staff'>();
  const url = withoutProtocol(siteUrl());
  return (
    <div className={styles.cards}>
      {credentials.map(({ id, name, login, password }) => (
        <section key={id} className={styles.card}>
          <Frieze />
          <span className={styles.mark} dangerouslySetInnerHTML={{ __html: mark }} />
          <small>{t(isStaff ? 'teacher.cardStaff' : 'teacher.card')}</small>
          <b className={styles.name}>{name}</b>
          <dl>
            <dt>{t('teacher.loginField')}:</dt>
            <dd>
              <LoginText login={login} />
            </dd>
            <dt>{t('teacher.passwordField')}:</dt>
            <dd>{password}</dd>
          </dl>
          <p>{t(isStaff ? 'teacher.cardStaffSite' : 'teacher.cardSite', { url })}</p>
        </section>
      ))}
    </div>
  );
}
