import type { AuthorApplication, AuthorStatus, AuthorTaxForm } from './author';
import type { AuthorBalance, StudioCourseCard, StudioMeta } from './course-card';
import type { StudioCourseDoc, StudioTranslations } from './course-doc';
import type { StudioIssue } from './issues';

// What learners see of authors' courses on offer, and administrators of courses, authors and their
// money. Times are in milliseconds, money is in whole sums.

/** Texts are in the language that was asked for, where the course is published in it. */
export interface MarketItem
  extends Pick<
    StudioMeta,
    | 'title'
    | 'description'
    | 'color'
    | 'icon'
    | 'authorName'
    | 'schoolName'
    | 'lessonCount'
    | 'hours'
    | 'locale'
  > {
  id: string;
  /** `school`: offered only within the author's school. */
  visibility: StudioCourseCard['visibility'];
  /** Languages in which the course can be taken. */
  langs?: StudioMeta['langs'];
}

export type StudioReviewState = 'review' | 'live' | 'hidden' | 'rejected';

export interface AdminStudioList {
  items: StudioCourseCard[];
  /** Number of all courses that wait for a review, not only of those listed. */
  review: number;
}

/** The version that administrators decide about, with the title, description and price it has. */
export interface AdminStudioDetail {
  course: StudioCourseCard;
  doc: StudioCourseDoc;
  tr: StudioTranslations;
  issues: StudioIssue[];
}

export interface AdminEarningsReport {
  totals: {
    salesGross: number;
    authorsTotal: number;
    /** What the platform keeps of the sales. */
    salesPlatform: number;
    /** The part of `authorsTotal` that comes from subscriptions. */
    poolAuthors: number;
    /** Sum of all balances above 0. */
    toPay: number;
    paid: number;
    /** Subscribers' months that aren't settled yet, and what authors would get of them now. */
    openPools: number;
    openPoolAmount: number;
    /** Months in `openPools` that are over. */
    duePools: number;
  };
  authors: (AuthorBalance & {
    id: string;
    name: string;
    school?: string;
    lastPayout?: number;
    /** Where the author wants the money. */
    payoutInfo?: string;
    tax?: AuthorTaxForm;
  })[];
  payouts: { id: string; at: number; name: string; note?: string; amount: number }[];
}

export interface AuthorApplicationRow {
  /** Id of the applicant. */
  id: string;
  name: string;
  phone?: string;
  status: NonNullable<AuthorStatus['status']>;
  at?: number;
  info?: Omit<AuthorApplication, 'accept'>;
  courses: number;
  published: number;
  earned: number;
  /** Why it was rejected, or the author's rights were taken back. */
  note?: string;
}
