import type { ServerConfig } from '../../core/engine/server-config';
import type { AuthorTerms } from '../../core/engine/studio/course-card';
import { authorShare, priceStepsIn } from '../../core/engine/studio/course-doc';
import { useAppStore } from '../../core/store';

export interface StudioTerms extends AuthorTerms {
  /** What a subscriber pays a month. */
  partnerMonth: number;
}

const defaults: AuthorTerms = {
  salePct: 70,
  poolPct: 50,
  lessonRate: 400,
  minPayout: 100_000,
  minPrice: 20_000,
  maxPrice: 100_000,
};

type Given = { [Term in keyof AuthorTerms]?: number | null };

/** Each term by itself: from the screen's request, else the server's settings, else a default. */
export function studioTerms(given: Given = {}, config: ServerConfig | null = null): StudioTerms {
  const term = (name: keyof AuthorTerms) =>
    Number(given[name] ?? config?.studio?.[name] ?? defaults[name]);
  return {
    salePct: term('salePct'),
    poolPct: term('poolPct'),
    lessonRate: term('lessonRate'),
    minPayout: term('minPayout'),
    minPrice: term('minPrice'),
    maxPrice: term('maxPrice'),
    partnerMonth: config?.prices?.partnerMonth ?? 79_000,
  };
}

export function useStudioTerms(given?: Given): StudioTerms {
  return studioTerms(
    given,
    useAppStore((state) => state.serverConfig),
  );
}

/** The most that all authors together get from a subscriber's month, and the lessons it pays. */
export function poolCap({ partnerMonth, poolPct, lessonRate }: StudioTerms) {
  const cap = authorShare(partnerMonth, poolPct);
  return { cap, lessons: lessonRate > 0 ? Math.floor(cap / lessonRate) : 0 };
}

const usualPrice = 50_000;

export function offeredPrices({ minPrice, maxPrice }: StudioTerms) {
  const steps = priceStepsIn(minPrice, maxPrice);
  const usual = steps.includes(usualPrice) ? usualPrice : undefined;
  return {
    steps,
    /** The price in the example that explains the terms. */
    example: usual ?? steps[Math.floor(steps.length / 2)] ?? usualPrice,
    /** The price with which the calculator begins. */
    first: usual ?? steps[0] ?? 0,
  };
}

export interface Month {
  price: number;
  sales: number;
  /** Subscribers who complete the whole course. */
  learners: number;
  lessons: number;
}

export function monthlyIncome({ price, sales, learners, lessons }: Month, terms: StudioTerms) {
  const fromSales = sales * authorShare(price, terms.salePct);
  const fromPool = learners * Math.min(lessons * terms.lessonRate, poolCap(terms).cap);
  return { fromSales, fromPool, total: fromSales + fromPool };
}
