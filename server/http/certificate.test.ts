import { writeFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { connect } from 'node:tls';
import { expect, onTestFinished, test, vi } from 'vitest';
import { testFolder, testServer } from '../test-server';

// Made for this test, for a hundred years: openssl req -x509 -newkey ec …
const old = {
  cert: `-----BEGIN CERTIFICATE-----
MIIBgjCCASmgAwIBAgIUeXofjmIG510jefPUjebDDYYutmEwCgYIKoZIzj0EAwIw
FjEUMBIGA1UEAwwLb2xkLmV4YW1wbGUwIBcNMjYxMjI0MTU0MzE0WhgPMjEyNjEx
MzAxNTQzMTRaMBYxFDASBgNVBAMMC29sZC5leGFtcGxlMFkwEwYHKoZIzj0CAQYI
KoZIzj0DAQcDQgAE/6DueNtdHtwrVEhdp52aKCpE1G0BFOG4e25d5ANK/ObVjHPl
JeGpfevd+PXdIEDtj3rbplLk1iJbN04svOhKe6NTMFEwHQYDVR0OBBYEFH99MgY6
p9jXm1xgrB0HzLy0sBloMB8GA1UdIwQYMBaAFH99MgY6p9jXm1xgrB0HzLy0sBlo
MA8GA1UdEwEB/wQFMAMBAf8wCgYIKoZIzj0EAwIDRwAwRAIgE0sjvhOlEeLJIdYk
yLUutBWbF6BQnXYnsUzbumwkTWQCIEGFOcB4en3YBYrCSZv6YyYUnLwmwkMSwAW3
NDEw+tDj
-----END CERTIFICATE-----
`,
  key: `-----BEGIN PRIVATE KEY-----
MIGHAgEAMBMGByqGSM49AgEGCCqGSM49AwEHBG0wawIBAQQg3GoQ49PWpAu5oL+l
Ux1CO1NEeytpP40ai7Qbv+BwgYmhRANCAAT/oO54210e3CtUSF2nnZooKkTUbQEU
4bh7bl3kA0r85tWMc+Ul4al969349d0gQO2PetumUuTWIls3Tiy86Ep7
-----END PRIVATE KEY-----
`,
};
const renewed = {
  cert: `-----BEGIN CERTIFICATE-----
MIIBgzCCASmgAwIBAgIUB3WwA7xFcigDcGCQglEH9scUAqswCgYIKoZIzj0EAwIw
FjEUMBIGA1UEAwwLbmV3LmV4YW1wbGUwIBcNMjYxMjI0MTU0MzE0WhgPMjEyNjEx
MzAxNTQzMTRaMBYxFDASBgNVBAMMC25ldy5leGFtcGxlMFkwEwYHKoZIzj0CAQYI
KoZIzj0DAQcDQgAEENZvzFVasoESV6GCJ/1f7mIIYvRMT1suzQ2i2VgXclw+2bmm
BigOTO+LkGP/XPd3XvFtQgW7R7uPPIbt2lerEKNTMFEwHQYDVR0OBBYEFNt/rlmD
DvQsJHbrWLzfX+Ruo0GIMB8GA1UdIwQYMBaAFNt/rlmDDvQsJHbrWLzfX+Ruo0GI
MA8GA1UdEwEB/wQFMAMBAf8wCgYIKoZIzj0EAwIDSAAwRQIgXoUBpSPXHy327Cly
aDh2pyiIEYC33Ex02PwmzN/EN+oCIQC/jJd4YOTj+UKwFSOqioLXF5ZOtJ59lUed
AgASCAdp3Q==
-----END CERTIFICATE-----
`,
  key: `-----BEGIN PRIVATE KEY-----
MIGHAgEAMBMGByqGSM49AgEGCCqGSM49AwEHBG0wawIBAQQgtuaI+M9m20rcvkiq
JTaIcDWaSdM5GnDplwO6V7ZlAhehRANCAAQQ1m/MVVqygRJXoYIn/V/uYghi9ExP
Wy7NDaLZWBdyXD7ZuaYGKA5M74uQY/9c93de8W1CBbtHu488hu3aV6sQ
-----END PRIVATE KEY-----
`,
};

test('a renewed certificate counts without a restart, and one without its key changes nothing', async () => {
  const folder = testFolder();
  const files = { tlsCert: join(folder, 'cert.pem'), tlsKey: join(folder, 'key.pem') };
  writeFileSync(files.tlsCert, old.cert);
  writeFileSync(files.tlsKey, old.key);
  const told = vi.spyOn(console, 'error').mockReturnValue();
  vi.useFakeTimers({ toFake: ['setInterval'] });
  onTestFinished(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });
  const { app } = testServer(files);
  await app.listen({ port: 0, host: '127.0.0.1' });
  const { port } = app.server.address() as AddressInfo;
  const shownAfterAMinute = () => {
    vi.advanceTimersByTime(60_000);
    return new Promise((resolve, reject) => {
      const socket = connect({ port, host: '127.0.0.1', rejectUnauthorized: false }, () => {
        resolve(socket.getPeerCertificate().subject.CN);
        socket.destroy();
      }).on('error', reject);
    });
  };
  expect(await shownAfterAMinute()).toBe('old.example');
  writeFileSync(files.tlsCert, renewed.cert);
  expect(await shownAfterAMinute()).toBe('old.example');
  expect(await shownAfterAMinute()).toBe('old.example');
  expect(told).toHaveBeenCalledOnce();
  writeFileSync(files.tlsKey, renewed.key);
  expect(await shownAfterAMinute()).toBe('new.example');
});
