import { readFileSync } from 'node:fs';
import type { Server } from 'node:https';
import { createSecureContext } from 'node:tls';
import type { Settings } from '../settings';

type Files = Pick<Settings, 'tlsCert' | 'tlsKey'>;

export function readCertificate({ tlsCert, tlsKey }: Files) {
  return { cert: readFileSync(tlsCert, 'utf8'), key: readFileSync(tlsKey, 'utf8') };
}

/**
 * Returns a function to call regularly. It loads the TLS certificate when its files have changed.
 * If that fails, for example because the key is still the old one, the last certificate stays.
 */
export function certificateRenewal(files: Files, server: Server) {
  let last = JSON.stringify(readCertificate(files));
  return () => {
    try {
      const renewed = readCertificate(files);
      if (JSON.stringify(renewed) === last) return;
      last = JSON.stringify(renewed);
      createSecureContext(renewed);
      server.setSecureContext(renewed);
    } catch (error) {
      console.error(`The TLS certificate can't be renewed: ${(error as Error).message}`);
    }
  };
}
