// Shapes of request bodies: JSON schemas for the check at the door, each carrying the type that a
// handler may rely on afterwards.

declare const type: unique symbol;

export interface Schema<T> {
  readonly [type]?: T;
  readonly [keyword: string]: unknown;
}

export type BodyOf<S> = S extends Schema<infer T> ? T : never;
type BodiesOf<F> = { [K in keyof F]: BodyOf<F[K]> };
type Fields = Record<string, Schema<unknown>>;

export function text(maxLength: number): Schema<string> {
  return { type: 'string', maxLength };
}

export const flag: Schema<boolean> = { type: 'boolean' };

export function oneOf<const T>(values: readonly T[]): Schema<T> {
  return { enum: values };
}

export function listOf<T>(items: Schema<T>, maxItems: number): Schema<T[]> {
  return { type: 'array', items, maxItems };
}

/** For what is read field by field afterwards. */
export const anything: Schema<unknown> = {};
export const anyRecord: Schema<Record<string, unknown>> = { type: 'object' };

/** Fields that the schema doesn't name are let through, and no handler reads them. */
export function fields<R extends Fields, O extends Fields = Record<never, never>>(
  required: R,
  optional?: O,
): Schema<BodiesOf<R> & Partial<BodiesOf<O>>> {
  return {
    type: 'object',
    required: Object.keys(required),
    properties: { ...required, ...optional },
  };
}
