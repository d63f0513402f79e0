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
  // A gateway has given up waiting. As after a timeout here, the service may have done its work.
  if (answer.status === 504) throw new DOMException('The provider is late', 'TimeoutError');
  if (!answer.ok) throw new Error(`The provider answered ${answer.status}`);
  return answer;
}
