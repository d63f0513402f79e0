import { expect, test } from 'vitest';
import { ApiError } from '../../core/api/api-client';
import { askForCode } from './ask-for-code';

test('a refusal counts as success only if the server has just sent a code', async () => {
  const refuse = (more: object) => () =>
    Promise.reject(new ApiError('tooMany', 429, { error: 'tooMany', ...more }));
  await expect(askForCode(refuse({ isSent: true }))).resolves.toBeUndefined();
  // The network has used up its SMS.
  await expect(askForCode(refuse({}))).rejects.toThrow('tooMany');
});
