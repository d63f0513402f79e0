/** Calls a service that the operator has chosen, with its key as a bearer token. */
export async function askProvider(
  address: string,
  key: string,
  message: object,
  timeoutMs: number,
): Promise<Response> {
  const answer = await fetch(address, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      ...(key && { Authorization: `Bearer ${key}` }),
    },
    body: JSON.stringify(message),
    signal: AbortSignal.timeout(timeoutMs),
  });
  if (!answer.ok) throw new Error(`The provider answered ${answer.status}`);
  return answer;
}
