import type { Profile } from '../account/profile';

/** How an author is paid and taxed, in the order of the form. */
export const authorTaxForms = ['self', 'ip', 'person', 'company'] as const;
export type AuthorTaxForm = (typeof authorTaxForms)[number];

/** The most characters that the texts of an application may have, and the fewest that some need. */
export const applicationLimits = {
  spec: 120,
  bio: 1500,
  experience: 600,
  sample: 300,
  city: 60,
  minSpec: 3,
  minBio: 30,
} as const;

export interface AuthorApplication {
  /** What the author will teach. */
  spec: string;
  bio: string;
  experience: string;
  /** Link to a sample of the author's work. */
  sample: string;
  city: string;
  tax: AuthorTaxForm;
  /** Accepts the authors' agreement and the rules on content. */
  accept: true;
}

export interface AuthorStatus {
  /** Null without an application. */
  status: NonNullable<Profile['author']> | null;
  /** Staff may write courses without an application. */
  staff: boolean;
  /** Why the application was rejected. */
  note: string | null;
}
