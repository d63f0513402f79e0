import { createECDH } from 'node:crypto';
import type { OutgoingHttpHeaders } from 'node:http';
import { request } from 'node:https';
import * as webPush from 'web-push';
import type { Server } from '../data/server';

const longestWait = 15_000;
/** How long a reminder waits for a phone that is off. Much later it could come at night. */
const keptSeconds = 4 * 3600;

export interface PushTarget {
  endpoint: string;
  p256dh: string;
  auth: string;
}

/** The public key with which browsers subscribe to our messages. */
export function pushKey({ keys }: Pick<Server, 'keys'>): string {
  const pair = createECDH('prime256v1');
  pair.setPrivateKey(keys.push);
  return pair.getPublicKey('base64url');
}

/** The status that the push service answers with; 0 when nothing came back. */
export function sendPush(
  server: Server,
  { endpoint, p256dh, auth }: PushTarget,
  text: string,
): Promise<number> {
  const { site } = server.settings;
  const { method, headers, body } = webPush.generateRequestDetails(
    { endpoint, keys: { p256dh, auth } },
    text,
    {
      TTL: keptSeconds,
      vapidDetails: {
        subject: site.startsWith('https:') ? site : 'https://orvix.example',
        publicKey: pushKey(server),
        privateKey: server.keys.push.toString('base64url'),
      },
    },
  );
  return new Promise((resolve) => {
    const { outsideAgent: agent } = server;
    const signal = AbortSignal.timeout(longestWait);
    const sent = request(endpoint, {
      method,
      headers: headers as OutgoingHttpHeaders,
      agent,
      signal,
    });
    sent.on('error', () => resolve(0));
    sent.on('response', (answer) => {
      resolve(answer.statusCode ?? 0);
      // Nobody reads the body, and it may go on for ever.
      answer.on('error', () => {}).resume();
    });
    sent.end(body);
  });
}
