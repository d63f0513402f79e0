import { heroDefs, outfitDefs } from '../../core/engine/progress/heroes';
import { useI18n } from '../../core/text';
import page from '../../ui/page.module.css';
import { ScreenHead } from '../../ui/screen-head';
import { HeroCard } from './hero-card';
import { HeroPreview } from './hero-preview';
import styles from './heroes-screen.module.css';
import { OutfitCard } from './outfit-card';

/** The learner's collection of heroes, and what they wear. */
export default function HeroesScreen() {
  const { t } = useI18n<'game'>();
  return (
    <div className={page.page}>
      <ScreenHead title={t('heroes.title')} back="/profile" />
      <div className={styles.stage}>
        <HeroPreview />
        <ul className={styles.heroes}>
          {heroDefs.map((hero) => (
            <HeroCard key={hero.id} hero={hero} />
          ))}
        </ul>
      </div>
      <section className={page.section}>
        <h2>{t('heroes.outfits')}</h2>
        <ul className={styles.outfits}>
          {outfitDefs.map((outfit) => (
            <OutfitCard key={outfit.id} outfit={outfit} />
          ))}
        </ul>
      </section>
    </div>
  );
}
