import { Refusal } from './refusal';

interface Limit {
  /** Tries in a row. */
  burst: number;
  /** Tries that come back every minute. */
  perMinute: number;
}

// A whole class may sign in from one address, so addresses get far more than accounts.
const limits = {
  account: { burst: 8, perMinute: 1 },
  address: { burst: 100, perMinute: 20 },
  sms: { burst: 40, perMinute: 4 },
  clientError: { burst: 60, perMinute: 20 },
} satisfies Record<string, Limit>;

type LimitName = keyof typeof limits;

const sweepMs = 600_000;

/** Kept in memory: a restart is no way round it, for nobody outside can cause one. */
export class Tries {
  readonly #left = new Map<string, { room: number; at: number }>();
  readonly #now: () => number;
  readonly #factor: number;
  #sweptAt = 0;

  constructor(now: () => number, factor: number) {
    this.#now = now;
    this.#factor = factor;
  }

  #room(name: LimitName, key: string): number {
    const burst = limits[name].burst * this.#factor;
    const stored = this.#left.get(key);
    if (!stored) return burst;
    const minutes = Math.max(0, this.#now() - stored.at) / 60_000;
    return Math.min(burst, stored.room + minutes * limits[name].perMinute * this.#factor);
  }

  /** Returns what to call when the try was no guess and costs nothing. */
  take(name: LimitName, who: string): () => void {
    const key = `${name} ${who}`;
    const room = this.#room(name, key);
    if (room < 1) throw new Refusal('tooMany');
    this.#sweep();
    const left = this.#left.get(key) ?? { room, at: 0 };
    left.room = room - 1;
    left.at = this.#now();
    this.#left.set(key, left);
    return () => {
      left.room += 1;
    };
  }

  #sweep() {
    const now = this.#now();
    if (now - this.#sweptAt < sweepMs) return;
    this.#sweptAt = now;
    for (const [key, { at }] of this.#left) {
      // By then every limit is whole again.
      if (now - at > sweepMs) this.#left.delete(key);
    }
  }
}
