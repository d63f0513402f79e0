import { type CSSProperties, useEffect, useMemo, useRef, useState } from 'react';
import type { HeroId } from '../../content/dsl';
import { drawMascot, type MascotLayers, mascotLayers } from './drawings';
import styles from './hero.module.css';

export type HeroMood = 'idle' | 'happy' | 'sad' | 'wow' | 'think';

// One file for each mascot, with a layer for each mood and each outfit. It is loaded when the
// mascot is first shown, so that no view waits for mascots it doesn't have.
const files = import.meta.glob<string>('./mascots/*.svg', { query: '?raw', import: 'default' });

const drawings = new Map<HeroId, MascotLayers>();

const knownHero = (id: string): HeroId =>
  Object.hasOwn(files, `./mascots/${id}.svg`) ? (id as HeroId) : 'humo';

/** Loads a mascot in advance, so that `Hero` can draw it at once. */
export async function loadHero(id: string): Promise<MascotLayers> {
  const hero = knownHero(id);
  const layers = drawings.get(hero) ?? mascotLayers(await files[`./mascots/${hero}.svg`]!());
  drawings.set(hero, layers);
  return layers;
}

let instances = 0;

type HeroProps = {
  id?: string;
  mood?: HeroMood;
  outfit?: string | null;
  size?: number;
  /** The picture's name; an empty one hides it from assistive technology. */
  label?: string;
  /** Without any movement. */
  still?: boolean;
  className?: string;
  style?: CSSProperties;
};

export function Hero({
  id = 'humo',
  mood = 'idle',
  outfit,
  size = 120,
  label = id,
  still,
  className,
  style,
}: HeroProps) {
  const hero = knownHero(id);
  const [prefix] = useState(() => `hero${++instances}-`);
  const [, setLoaded] = useState<HeroId>();
  const layers = drawings.get(hero);
  const picture = useRef<SVGSVGElement>(null);
  const isNew = useRef(true);

  useEffect(() => {
    // The built start page already contains the mascots of the first screen.
    const isDrawn = isNew.current && picture.current?.firstChild;
    isNew.current = false;
    if (isDrawn || drawings.has(hero)) return;
    let shown = true;
    loadHero(hero).then(
      () => shown && setLoaded(hero),
      () => {}, // Without a network its place stays empty; the next mascot asks again.
    );
    return () => {
      shown = false;
    };
  }, [hero, mood, outfit]);

  const drawing = useMemo(
    () => (layers ? drawMascot(layers, mood, outfit, prefix) : ''),
    [layers, mood, outfit, prefix],
  );

  const classes = [styles.hero, !still && styles.moving, className].filter(Boolean).join(' ');

  return (
    <svg
      ref={picture}
      className={classes}
      data-hero={hero}
      data-mood={mood}
      viewBox="0 0 120 124"
      width={size}
      height={size}
      role="img"
      aria-label={label || undefined}
      aria-hidden={label ? undefined : 'true'}
      style={style}
      dangerouslySetInnerHTML={{ __html: drawing }}
    />
  );
}
