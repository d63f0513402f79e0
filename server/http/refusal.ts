import { type RefusalCode, refusals } from '../../app/core/engine/refusals';

/** Thrown by a handler; the caller gets the code as `error`, with what is told beside it. */
export class Refusal extends Error {
  readonly code: RefusalCode;
  readonly more: Record<string, unknown>;

  constructor(code: RefusalCode, more: Record<string, unknown> = {}) {
    super(code);
    this.code = code;
    this.more = more;
  }

  get status(): number {
    return refusals[this.code];
  }
}
