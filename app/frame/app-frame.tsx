import { Settings, ShoppingBag } from 'lucide-react';
import { type ReactNode, useEffect, useState } from 'react';
import { idleMoment } from '../core/device/idle-moment';
import { isJustOpened } from '../core/device/just-opened';
import { appVersion } from '../core/device/page-config';
import { isStaffRole } from '../core/engine/account/profile';
import { isTeacherOrOwner } from '../core/engine/learn/access';
import { useAppStore } from '../core/store';
import { useI18n } from '../core/text';
import { useRewardWaits } from '../core/waiting-rewards';
import { Mark } from '../ui/art/mark';
import { lazyPart } from '../ui/lazy-part';
import { useRoute } from '../ui/router';
import star from '../ui/star-mark.module.css';
import styles from './app-frame.module.css';
import { useCoursePreload } from './course-preload';
import { type NavItem, navItemsFor } from './navigation';
import type { Tab } from './screen-row';
import { StreakRepairSheet } from './streak-repair-sheet';
import { TopBar } from './top-bar';

const QuickFind = lazyPart(() => import('../school/find/quick-find'), 'staff');

export interface AppFrameProps {
  /** The tab that is marked current. */
  tab: Tab;
  wide: boolean | undefined;
  /** Changing this key remounts the screen and plays the entrance animation. */
  area: string;
  children: ReactNode;
}

/** Also true after a copy of the last visit was shown, even if something was pressed there. */
const isFirstView = () => isJustOpened() || document.documentElement.dataset.start === 'kept';

/** Has an entrance animation, but not in the first view, for which the user has already waited. */
function Area({ children }: { children: ReactNode }) {
  const [isFirst] = useState(isFirstView);
  return (
    <main className={styles.main} data-first={isFirst || undefined}>
      {children}
    </main>
  );
}

interface NavProps {
  items: NavItem[];
  current: Tab;
  rewardWaits: boolean;
}

function SideNav({ items, current, rewardWaits }: NavProps) {
  const { t } = useI18n();
  const { path } = useRoute();
  const isSchoolStaff = useAppStore((state) => isTeacherOrOwner(state.profile?.role));
  // Settings and shop have their own links here, so the tab that they belong to is marked as the
  // current section, but not as the current page.
  const atSide = path === '/settings' || path === '/shop' ? 'true' : 'page';
  return (
    <nav className={styles.side} aria-label="Orvix Learning">
      <a className={styles.brand} href="#/learn">
        <Mark size={40} />
        <span>
          <b>Orvix Learning</b>
          <small>v{appVersion.replace(/\.0$/, '')}</small>
        </span>
      </a>
      {items.map(({ tab, path: to, icon: Icon, key }) => (
        <a key={tab} href={`#${to}`} aria-current={tab === current ? atSide : undefined}>
          <Icon size={22} aria-hidden="true" />
          {t(key)}
          {tab === 'practice' && rewardWaits && (
            <span className={styles.badge} data-live>
              !
            </span>
          )}
        </a>
      ))}
      <div className={styles.spacer} />
      {!isSchoolStaff && (
        <a href="#/shop" aria-current={path === '/shop' ? 'page' : undefined}>
          <ShoppingBag size={22} aria-hidden="true" />
          {t('nav.shop')}
        </a>
      )}
      <a href="#/settings" aria-current={path === '/settings' ? 'page' : undefined}>
        <Settings size={22} aria-hidden="true" />
        {t('settings.title')}
      </a>
      <small className={styles.maker}>{t('app.by')}</small>
    </nav>
  );
}

function BottomNav({ items, current, rewardWaits }: NavProps) {
  const { t } = useI18n();
  return (
    <nav className={styles.bottom} aria-label="Navigation">
      {items.map(({ tab, path: to, icon: Icon, key }) => (
        <a key={tab} href={`#${to}`} aria-current={tab === current ? 'page' : undefined}>
          <span className={styles.tabIcon}>
            <Icon size={24} strokeWidth={tab === current ? 2.4 : 2} aria-hidden="true" />
            {tab === 'practice' && rewardWaits && (
              <span className={`${star.star} ${styles.mark}`} data-live />
            )}
          </span>
          {t(key)}
        </a>
      ))}
    </nav>
  );
}

/** The layout around a screen: navigation at the side or at the bottom, and the top bar. */
export function AppFrame({ tab: current, wide, area, children }: AppFrameProps) {
  const role = useAppStore((state) => state.profile?.role);
  const author = useAppStore((state) => state.profile?.author);
  const rewardWaits = useRewardWaits();
  useCoursePreload();
  const nav = { items: navItemsFor(role, author), current, rewardWaits };
  const isStaff = useAppStore(({ session }) => session?.mode === 'server') && isStaffRole(role);
  // CSS hides one of the two navigations. That one is rendered after the first view, in case the
  // window is resized.
  const [isWide] = useState(() => matchMedia('(min-width: 1024px)').matches);
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    idleMoment().then(() => setIsDrawn(true));
  }, []);

  return (
    <div className={styles.frame}>
      {(isWide || isDrawn) && <SideNav {...nav} />}

      <div className={styles.content} data-wide={wide}>
        <TopBar isCabinet={isStaff && (current === 'staff' || current === 'admin')} />
        <Area key={area}>{children}</Area>
      </div>
      <StreakRepairSheet />
      {isStaff && <QuickFind />}

      {(!isWide || isDrawn) && <BottomNav {...nav} />}
    </div>
  );
}
