export const gameConfig = {
  heartsMax: 5,
  heartRegenMin: 120,
  dailyGoals: [10, 20, 30, 50],
  boostMinutes: 15,
  freezeMax: 2,
  repairCost: 350,
  repairMaxGap: 5,
  repairMinStreak: 2,
  passScore: 0.8,
  examQuestions: 20,
  testQuestions: 10,
  referralLessons: 4,
  /** `rightMs` and `wrongMs`: how long the verdict on an answer stays on the screen. */
  blitz: { seconds: 60, rightMs: 350, wrongMs: 900 },
  adReward: { seconds: 15, hearts: 2, dailyHearts: 4 },
  /** The most that the server accepts. `lessonXp` has room for XP that a boost has doubled. */
  caps: {
    lessonXp: 120,
    lessonCoins: 100,
    questCoins: 30,
    chestCoins: 80,
    eventsPerDay: 400,
    importXp: 50_000,
    importCoins: 5000,
    /** Exercises in each of a lesson event's lists, `wrong` and `fixed`. */
    lessonRefs: 30,
  },
  levelMax: 100,
  coinsPerLevel: 20,
  unitChestCoins: 25,
} as const;
