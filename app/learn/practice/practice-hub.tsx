import { isChild } from '../../core/engine/account/profile';
import { currentCourseId } from '../../core/engine/learn/current-course';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import page from '../../ui/page.module.css';
import { SponsorBanner } from '../ads/sponsor-banner';
import { useMoreTiles, usePracticeTiles } from './hub-tiles';
import { PracticeTiles } from './practice-tiles';
import { ReviewPanel } from './review-panel';

/** Every way to play besides the path. */
export default function PracticeHub() {
  const { t, locale } = useI18n();
  const profile = useAppStore((state) => state.profile);
  const tiles = usePracticeTiles();
  const more = useMoreTiles();
  return (
    <div className={page.page}>
      <h1>{t('nav.play')}</h1>
      <ReviewPanel />
      <PracticeTiles list={tiles} />
      {!isChild(profile) && (
        <section className={page.section}>
          <h2>{t('nav.more')}</h2>
          <PracticeTiles list={more} />
        </section>
      )}
      <SponsorBanner courseId={currentCourseId(profile, locale)} />
    </div>
  );
}
