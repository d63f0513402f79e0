type Tone = [
  frequency: number,
  delay: number,
  duration: number,
  waveform?: OscillatorType,
  peak?: number,
  glideTo?: number,
];

/** The page's one audio context. */
let shared: AudioContext | undefined;

/**
 * Browsers keep the audio context suspended until the first tap, and a phone call suspends it on
 * iPhones, which resume it only while they handle a tap.
 */
export function wakeSound() {
  if (shared && shared.state !== 'running') shared.resume().catch(() => {});
}

function audioContext(): AudioContext | undefined {
  try {
    const Context =
      window.AudioContext ??
      (window as { webkitAudioContext?: typeof AudioContext }).webkitAudioContext;
    shared ??= new Context();
    wakeSound();
    return shared;
  } catch {
    // A web view without audio stays silent.
    return undefined;
  }
}

function playTone(...[frequency, delay, duration, waveform, peak, glideTo]: Tone): void {
  const context = audioContext();
  if (!context) return;
  const start = context.currentTime + delay;
  const end = start + duration;

  const oscillator = context.createOscillator();
  oscillator.type = waveform ?? 'sine';
  oscillator.frequency.setValueAtTime(frequency, start);
  if (glideTo) oscillator.frequency.exponentialRampToValueAtTime(glideTo, end);

  const gain = context.createGain();
  gain.gain.setValueAtTime(0.0001, start);
  gain.gain.exponentialRampToValueAtTime(peak ?? 0.12, start + 0.012);
  gain.gain.exponentialRampToValueAtTime(0.0001, end);

  oscillator.connect(gain).connect(context.destination);
  oscillator.start(start);
  oscillator.stop(end + 0.02);
}

const sounds = {
  tap: [[880, 0, 0.05, 'triangle', 0.04]],
  select: [[660, 0, 0.07, 'triangle', 0.06]],
  correct: [
    [784, 0, 0.12],
    [1175, 0.09, 0.22],
  ],
  wrong: [
    [220, 0, 0.16, 'square', 0.05, 160],
    [165, 0.12, 0.2, 'square', 0.04, 120],
  ],
  combo: [
    [1046, 0, 0.08, 'triangle', 0.08],
    [1318, 0.06, 0.12, 'triangle', 0.08],
  ],
  coin: [
    [1568, 0, 0.06, 'square', 0.05],
    [2093, 0.05, 0.14, 'square', 0.05],
  ],
  complete: [523, 659, 784, 1046].map((hz, n): Tone => [hz, n * 0.09, 0.28, 'sine', 0.11]),
  levelUp: [
    ...[392, 523, 659, 784].map((hz, n): Tone => [hz, n * 0.08, 0.2, 'triangle', 0.1]),
    [1046, 0.36, 0.5],
  ],
  streak: [
    [330, 0, 0.3, 'sawtooth', 0.04, 660],
    [990, 0.22, 0.35, 'sine', 0.1],
  ],
  fail: [392, 349, 311].map((hz, n): Tone => [hz, n * 0.12, 0.25, 'triangle', 0.08]),
} satisfies Record<string, Tone[]>;

export type Sound = keyof typeof sounds;

export function playSound(name: Sound) {
  for (const tone of sounds[name] as Tone[]) playTone(...tone);
}
