import {
  Award,
  BarChart,
  BookA,
  BookOpen,
  BookOpenText,
  Bot,
  Brain,
  CalendarCheck,
  CheckCircle,
  Clock,
  Code,
  Coins,
  Crosshair,
  Crown,
  Flag,
  Flame,
  Footprints,
  Gem,
  Gift,
  GitBranch,
  Globe,
  GraduationCap,
  Handshake,
  Landmark,
  Languages,
  Layers,
  Library,
  LineChart,
  type LucideIcon,
  Medal,
  Megaphone,
  Moon,
  PartyPopper,
  PenTool,
  Puzzle,
  Rocket,
  RotateCcw,
  ShieldCheck,
  Shirt,
  ShoppingBag,
  Sigma,
  Smartphone,
  Sparkles,
  Sun,
  Sunrise,
  Swords,
  Table,
  Target,
  Terminal,
  Timer,
  TrendingUp,
  Trophy,
  Users,
  Wallet,
  Zap,
} from 'lucide-react';
import type { CSSProperties } from 'react';
import { flame } from './drawings';
import styles from './icons.module.css';

/** The icons that courses, achievements and chests call by name. */
const namedIcons: Record<string, LucideIcon> = {
  terminal: Terminal,
  code: Code,
  'shield-check': ShieldCheck,
  sparkles: Sparkles,
  'bar-chart': BarChart,
  'pen-tool': PenTool,
  megaphone: Megaphone,
  smartphone: Smartphone,
  crosshair: Crosshair,
  'line-chart': LineChart,
  puzzle: Puzzle,
  languages: Languages,
  'book-a': BookA,
  sigma: Sigma,
  'book-open-text': BookOpenText,
  footprints: Footprints,
  'book-open': BookOpen,
  library: Library,
  'graduation-cap': GraduationCap,
  target: Target,
  flame: Flame,
  zap: Zap,
  'trending-up': TrendingUp,
  crown: Crown,
  flag: Flag,
  award: Award,
  medal: Medal,
  moon: Moon,
  sunrise: Sunrise,
  'rotate-ccw': RotateCcw,
  timer: Timer,
  layers: Layers,
  'shopping-bag': ShoppingBag,
  users: Users,
  'check-circle': CheckCircle,
  swords: Swords,
  'calendar-check': CalendarCheck,
  sun: Sun,
  clock: Clock,
  coins: Coins,
  shirt: Shirt,
  gift: Gift,
  trophy: Trophy,
  bot: Bot,
  gem: Gem,
  rocket: Rocket,
  'party-popper': PartyPopper,
  handshake: Handshake,
  table: Table,
  wallet: Wallet,
  globe: Globe,
  brain: Brain,
  'git-branch': GitBranch,
  landmark: Landmark,
};

type NamedIconProps = {
  name: string;
  size?: number;
  stroke?: number;
  className?: string;
  style?: CSSProperties;
};

export function NamedIcon({ name, size = 22, stroke = 2.2, className, style }: NamedIconProps) {
  const Icon = (Object.hasOwn(namedIcons, name) && namedIcons[name]) || BookOpen;
  return (
    <Icon size={size} strokeWidth={stroke} className={className} style={style} aria-hidden="true" />
  );
}

/** The variables that tint a component in a course's colour: `--c`, `--c-rgb` and `--c-deep`. */
export function accentColorVars(color: string): CSSProperties {
  const digits = color.length === 4 ? color.replace(/[^#]/g, '$&$&') : color;
  const channels = [1, 3, 5].map((at) => Number.parseInt(digits.slice(at, at + 2), 16));
  return {
    '--c': color,
    '--c-rgb': channels.join(', '),
    '--c-deep': `rgb(${channels.map((channel) => Math.round(channel * 0.72)).join(', ')})`,
  };
}

const tileGlyph = { sm: 18, md: 24, lg: 30 };

type IconTileProps = { icon: string; color: string; size?: 'sm' | 'md' | 'lg' };

export function IconTile({ icon, color, size = 'md' }: IconTileProps) {
  return (
    <span className={styles.tile} data-size={size} style={accentColorVars(color)}>
      <NamedIcon name={icon} size={tileGlyph[size]} />
    </span>
  );
}

export function CoinIcon({ size = 20 }: { size?: number }) {
  return (
    <svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden="true">
      <circle cx="12" cy="12" r="10" fill="#F4B942" stroke="#C8871A" stroke-width="1.6" />
      <circle cx="12" cy="12" r="6.5" stroke="#C8871A" stroke-opacity=".7" stroke-width="1.2" />
      <path
        fill="#FFE9A6"
        d="M12 7.6l1.2 2.76 3 .3-2.26 1.98.66 2.94L12 14.04 9.4 15.58l.66-2.94L7.8 10.66l3-.3z"
      />
    </svg>
  );
}

export function HeartIcon({ size = 22, empty }: { size?: number; empty?: boolean }) {
  return (
    <svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden="true">
      <path
        d="M12 21C7.4 17.5 2 13.6 2 8.6 2 5.4 4.4 3.2 7.2 3.2c2 0 3.8 1 4.8 2.8 1-1.8 2.8-2.8 4.8-2.8C19.6 3.2 22 5.4 22 8.6c0 5-5.4 8.9-10 12.4z"
        fill={empty ? 'none' : 'var(--anor)'}
        stroke={empty ? 'var(--text-3)' : 'var(--anor-deep)'}
        stroke-width="1.6"
        stroke-linejoin="round"
      />
      {!empty && (
        <path
          d="M5.4 8.9c0-1.5.9-2.5 2.2-2.7"
          stroke="#fff"
          stroke-opacity=".6"
          stroke-width="1.8"
          stroke-linecap="round"
        />
      )}
    </svg>
  );
}

export function FlameIcon({ size = 22, off }: { size?: number; off?: boolean }) {
  return (
    <svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden="true">
      <path
        d={flame.outline}
        fill={off ? 'var(--surface-3)' : 'var(--flame)'}
        stroke={off ? 'var(--line-2)' : flame.edge}
        stroke-width="1.4"
        stroke-linejoin="round"
      />
      {!off && <path d={flame.core} fill={flame.coreFace} />}
    </svg>
  );
}
