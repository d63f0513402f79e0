import { archPath } from '../../ui/art/arch';
import { Hero } from '../../ui/art/hero';
import { starPath } from '../../ui/art/star';
import styles from './welcome-stage.module.css';

const height = 117;
const outline = archPath(height);
// The band runs up one side and down the other, not along the step.
const edge = outline.replace('Z', '');

// The glazed band follows the arch on its inside: widths from the edge, for an arch 100 wide.
const band = 9.1;
const starSize = 7.05;
const starStep = 7.35;

type Point = [x: number, y: number];

/** The left half of the arch from its tip down to the step, as short straight pieces. */
function leftSide(): Point[] {
  const curves: [Point, Point, Point, Point][] = [
    [
      [50, 0],
      [44, 3.5],
      [36, 7.2],
      [25, 12.2],
    ],
    [
      [25, 12.2],
      [10, 19],
      [0, 27],
      [0, 47],
    ],
  ];
  const at = (curve: (typeof curves)[number], t: number, axis: 0 | 1) =>
    (1 - t) ** 3 * curve[0][axis] +
    3 * (1 - t) ** 2 * t * curve[1][axis] +
    3 * (1 - t) * t ** 2 * curve[2][axis] +
    t ** 3 * curve[3][axis];
  const points = curves.flatMap((curve) =>
    Array.from({ length: 40 }, (_, i): Point => [at(curve, i / 40, 0), at(curve, i / 40, 1)]),
  );
  for (let y = 47; y <= height; y += 0.5) points.push([0, y]);
  return points;
}

/** Whole stars tip to tip along the middle of the band, one at its top. */
function stars(): string {
  const side = leftSide();
  const middle = side.slice(0, -1).map(([x, y], i): [number, number, number] => {
    const [nextX, nextY] = side[i + 1]!;
    const turn = Math.atan2(nextY - y, nextX - x);
    const inwards = turn - Math.PI / 2;
    return [x + (band / 2) * Math.cos(inwards), y + (band / 2) * Math.sin(inwards), turn];
  });
  const top: [number, number, number] = [50, 6.6, Math.PI / 2];
  const placed = [top];
  for (const point of middle) {
    const [lastX, lastY] = placed.at(-1)!;
    const far = Math.hypot(point[0] - lastX, point[1] - lastY) >= starStep;
    if (far && point[0] < 50 && point[1] < height - starSize / 2) placed.push(point);
  }
  const star = starPath(0, 0, starSize / 2, 0.7654) + starPath(0, 0, starSize / 4.2, 0.7654);
  const draw = ([x, y, turn]: [number, number, number], mirrored: boolean) =>
    `<path transform="translate(${(mirrored ? 100 - x : x).toFixed(1)} ${y.toFixed(1)}) rotate(${((mirrored ? -1 : 1) * ((turn * 180) / Math.PI - 90)).toFixed(0)})" d="${star}"/>`;
  return placed.map((place, i) => draw(place, false) + (i > 0 ? draw(place, true) : '')).join('');
}

const glaze = stars();

const orbits = [
  { hero: 'bitbek', size: 64, radius: 37 },
  { hero: 'lola', size: 58, radius: 33 },
  { hero: 'toti', size: 54, radius: 29 },
];

/** Humo in a glazed arch, with three friends circling him. */
export function WelcomeStage() {
  return (
    <div className={styles.stage} aria-hidden="true">
      <svg className={styles.arch} viewBox={`0 0 100 ${height}`} aria-hidden="true">
        <clipPath id="welcome-arch">
          <path d={outline} />
        </clipPath>
        <g clipPath="url(#welcome-arch)" fill="none">
          <path d={outline} fill="var(--night)" />
          {orbits.map(({ hero, radius }) => (
            <circle key={hero} cx="50" cy="71" r={radius} stroke="var(--night-line)" />
          ))}
          <path d={edge} stroke="var(--turq)" stroke-width={2 * band} />
          <path d={edge} stroke="var(--night-2)" stroke-width={2 * (band - 0.4)} />
          <path d={edge} stroke="var(--turq)" stroke-width="2" />
          <path d={edge} stroke="var(--night-3)" stroke-width="1.2" />
          <g fill="var(--turq)" fill-rule="evenodd" dangerouslySetInnerHTML={{ __html: glaze }} />
        </g>
      </svg>
      {orbits.map(({ hero, size, radius }, i) => (
        <Hero
          key={hero}
          id={hero}
          className={styles.friend}
          style={{ '--radius': radius, '--from': `${200 + i * 70}deg` }}
          mood="happy"
          size={size}
          label=""
          still
        />
      ))}
      <Hero className={styles.humo} mood="happy" size={190} label="" />
      <div className={styles.step} />
    </div>
  );
}
