import { type RefusalCode, refusals } from '../../app/core/engine/refusals';

/** Thrown to refuse a call: the answer has the code as `error`, and the fields of `more`. */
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
