import { useEffect, useState } from 'react';
import { motionAllowed, perfTier } from '../../ui/theme-motion';
import styles from './correct-burst.module.css';

const colors = ['gold', 'turq', 'lapis', 'flame', 'violet', 'gold-in'];
const lifetime = 900;

function newParticle(i: number, count: number) {
  return {
    '--angle': `${(360 / count) * i + Math.random() * 18}deg`,
    '--distance': `${38 + Math.random() * 34}px`,
    '--color': `var(--${colors[i % colors.length]})`,
    '--delay': `${Math.random() * 60}ms`,
  };
}

/** Sparks fly whenever `run` changes to a number other than 0. */
export function CorrectBurst({ run }: { run: number }) {
  const [particles, setParticles] = useState<ReturnType<typeof newParticle>[]>([]);
  useEffect(() => {
    if (!run || !motionAllowed()) return undefined;
    const count = perfTier() === 'low' ? 6 : 14;
    setParticles(Array.from({ length: count }, (_, i) => newParticle(i, count)));
    const timer = setTimeout(() => setParticles([]), lifetime);
    return () => clearTimeout(timer);
  }, [run]);
  return particles.map((particle, i) => (
    <i key={i} className={styles.particle} style={particle} aria-hidden="true" />
  ));
}
