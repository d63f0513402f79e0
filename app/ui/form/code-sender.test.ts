import { expect, test } from 'vitest';
import { ApiError } from '../../core/api/api-client';
import type { ErrorCode } from '../../core/engine/refusals';
import { createCodeSender } from './code-sender';

const phone = '+998901234567';
const other = '+998907654321';

test('a code whose answer got lost is on its way, also when another one is refused', async () => {
  const send = createCodeSender();
  const answer =
    (code: ErrorCode, isSent = true) =>
    () =>
      Promise.reject(new ApiError(code, 429, { isSent }));
  await expect(send(phone, answer('tooMany'))).rejects.toThrow('tooMany');
  await expect(send(phone, answer('network'))).rejects.toThrow('network');
  await expect(send(other, answer('tooMany'))).rejects.toThrow('tooMany');
  await expect(send(phone, answer('tooMany'))).resolves.toBeUndefined();
  // The lost answer counts only once: this refusal is about another code, which wasn't sent.
  await expect(send(phone, answer('tooMany'))).rejects.toThrow('tooMany');

  // Without a network no code was sent, and now the network has used up its SMS.
  await expect(send(phone, answer('network'))).rejects.toThrow('network');
  await expect(send(phone, answer('tooMany', false))).rejects.toThrow('tooMany');
});
