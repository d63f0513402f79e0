import { rememberAfterLogin } from '../../core/intents';
import { useI18n } from '../../core/text';
import { Mark } from '../../ui/art/mark';
import { Button } from '../../ui/button';
import { navigate } from '../../ui/router';
import { EarnRules } from '../income/earn-rules';
import panel from '../panel.module.css';
import styles from './author-landing.module.css';
import { AuthorSteps } from './author-steps';

/** After signing up or in, the visitor comes back to this page. */
export function leaveForAccount(path: '/auth/register' | '/auth/login') {
  rememberAfterLogin('/become-author');
  navigate(path);
}

/** For visitors: what authors get, and the way to an account and back here. */
export function AuthorLanding() {
  const { t } = useI18n<'studio'>();
  return (
    <div className={styles.page}>
      <main className={styles.main}>
        <p className={styles.brand}>
          <Mark size={40} />
          {t('app.name')}
        </p>
        <header>
          <h1>{t('author.title')}</h1>
          <p>{t('author.subtitle')}</p>
        </header>
        <AuthorSteps current={1} />
        <div className={panel.panel}>
          <EarnRules />
        </div>
      </main>
      <footer className={styles.footer}>
        <div>
          <Button size="lg" block onClick={() => leaveForAccount('/auth/register')}>
            {t('author.register')}
          </Button>
          <Button variant="ghost" block onClick={() => leaveForAccount('/auth/login')}>
            {t('author.login')}
          </Button>
        </div>
      </footer>
    </div>
  );
}
