/** A server on the developer's own machine, which may speak plain http. */
export function isLocal(site: string): boolean {
  return ['localhost', '127.0.0.1'].includes(new URL(site).hostname);
}

/** The origin of the server that this edition works with. */
export function siteOrigin(text: string): string {
  const { protocol, origin } = new URL(text);
  if (protocol === 'https:' || (protocol === 'http:' && isLocal(text))) return origin;
  throw new Error(`The server must be reached over https, unless it is on localhost: ${text}`);
}

/** The page's `config.js`, which runs before its modules. */
export function configScript(site: string): string {
  return `window.OVX_CONFIG = ${JSON.stringify({ api: site, site, platform: 'desktop' })};\n`;
}

/** The page's policy admits servers on https; one on localhost has to be named. */
export function policyFor(policy: string, site: string): string {
  if (!isLocal(site)) return policy;
  return policy.replace(/\b(connect|media)-src [^;]*/g, (directive) => `${directive} ${site}`);
}
