import { applyTheme } from '../core/device/bridge';
import { useAppStore } from '../core/store';

type PerfTier = 'low' | 'high';

// Plain text instead of JSON: the value is also set by hand, to try a tier.
const tierKey = 'ovx.perf';

function readStoredTier(): string {
  try {
    return localStorage.getItem(tierKey) ?? '';
  } catch {
    return ''; // private modes refuse access
  }
}

export function detectPerfTier(): PerfTier {
  const { userAgent, hardwareConcurrency = 8 } = navigator;
  const { connection, deviceMemory } = navigator as {
    connection?: { saveData?: boolean };
    deviceMemory?: number;
  };
  if (connection?.saveData) return 'low';
  if (deviceMemory !== undefined && deviceMemory <= 2) return 'low';
  if (/android|iphone|ipad|ipod/i.test(userAgent) && hardwareConcurrency <= 4) return 'low';
  const android = /android (\d+)/i.exec(userAgent);
  if (android && Number(android[1]) < 9) return 'low';
  const ios = /OS (\d+)_\d+.*like Mac OS X/i.exec(userAgent);
  if (ios && Number(ios[1]) < 15) return 'low';
  return 'high';
}

/** Sets the tier, which decides how much this device draws. Called before the first view. */
export function applyPerfTier() {
  const stored = readStoredTier();
  const tier = stored === 'low' || stored === 'high' ? stored : detectPerfTier();
  document.documentElement.dataset.perf = tier;
  if (!stored && tier === 'high') probeFrames();
}

/** Measures one second of frames after the start, as a device may be slower than it looks. */
function probeFrames() {
  const start = performance.now();
  let previous = start;
  let frames = 0;
  let slow = 0;
  const count = () => {
    const now = performance.now();
    frames += 1;
    if (now - previous > 40) slow += 1;
    previous = now;
    if (now - start < 2500) {
      requestAnimationFrame(count);
    } else if (frames > 20 && slow / frames > 0.3) {
      document.documentElement.dataset.perf = 'low';
      try {
        localStorage.setItem(tierKey, 'low');
      } catch {
        // The next visit measures again.
      }
    }
  };
  setTimeout(() => requestAnimationFrame(count), 1500);
}

export function perfTier(): PerfTier {
  return document.documentElement.dataset.perf === 'low' ? 'low' : 'high';
}

export function motionAllowed(): boolean {
  return (
    document.documentElement.dataset.motion !== 'reduced' &&
    !matchMedia('(prefers-reduced-motion: reduce)').matches
  );
}

export function currentTheme(): 'light' | 'dark' {
  return document.documentElement.dataset.theme === 'light' ? 'light' : 'dark';
}

export function followSystemTheme() {
  const scheme = matchMedia('(prefers-color-scheme: light)');
  const follow = () => {
    const { settings } = useAppStore.getState();
    if (settings.theme === 'auto') applyTheme(settings);
  };
  if (scheme.addEventListener) scheme.addEventListener('change', follow);
  else scheme.addListener(follow); // web views before 2020
}

let fading: ReturnType<typeof setTimeout> | undefined;

/** Switches the theme: the new one is revealed in a circle around the point that was pressed. */
export function toggleThemeAnimated(x = innerWidth / 2, y = 0) {
  const theme = currentTheme() === 'light' ? 'dark' : 'light';
  const apply = () => useAppStore.getState().setSettings({ theme });
  const root = document.documentElement;

  if (!document.startViewTransition || !motionAllowed() || perfTier() === 'low') {
    root.classList.add('theme-fade');
    apply();
    clearTimeout(fading);
    fading = setTimeout(() => root.classList.remove('theme-fade'), 400);
    return;
  }

  const radius = Math.hypot(Math.max(x, innerWidth - x), Math.max(y, innerHeight - y));
  root.style.setProperty('--vt-x', `${x}px`);
  root.style.setProperty('--vt-y', `${y}px`);
  root.style.setProperty('--vt-r', `${radius}px`);
  // A second press or a hidden window skips the reveal; the theme has changed all the same.
  document.startViewTransition(apply).ready.catch(() => {});
}
