/** Whether the server runs on the developer's own machine, where plain http is allowed. */
export function isLocal(site: string): boolean {
  return ['localhost', '127.0.0.1'].includes(new URL(site).hostname);
}

/** The origin of the server that this build of the desktop program calls. */
export function siteOrigin(text: string): string {
  const { protocol, origin } = new URL(text);
  if (protocol === 'https:' || (protocol === 'http:' && isLocal(text))) return origin;
  throw new Error(`The server must be reached over https, unless it is on localhost: ${text}`);
}

/** The page's `config.js`, which runs before its modules. */
export function configScript(site: string): string {
  return `window.OVX_CONFIG = ${JSON.stringify({ api: site, site, platform: 'desktop' })};\n`;
}

/** The page's Content-Security-Policy allows every https server; one on localhost must be added. */
export function policyFor(policy: string, site: string): string {
  if (!isLocal(site)) return policy;
  return policy.replace(/\b(connect|media)-src [^;]*/g, (directive) => `${directive} ${site}`);
}
