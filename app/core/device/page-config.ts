import { isDesktop, isNativeApp } from './bridge';

export { version as appVersion } from '../../../package.json';

/** For links to the public site when no server is set. A reserved domain, which nobody can own. */
const defaultSite = 'https://orvix.example';

/** Put on the window by `config.js`, before the page's modules load. */
interface PageConfig {
  api?: string | null;
  site?: string | null;
  platform?: string;
}

function pageConfig(): PageConfig {
  return (globalThis as { OVX_CONFIG?: PageConfig }).OVX_CONFIG ?? {};
}

const withoutSlash = (address: string) => address.replace(/\/$/, '');

/** The server's address; empty for the page's own origin, null when the page works without a server. */
export function apiBase(): string | null {
  const { api } = pageConfig();
  return api === null || api === undefined ? null : withoutSlash(String(api));
}

/** Address of the public website that the app belongs to. Not every server has one. */
export function publicSite(): string | undefined {
  const { site } = pageConfig();
  return site ? withoutSlash(site) : undefined;
}

export function siteUrl(): string {
  const site = publicSite();
  if (site) return site;
  const api = apiBase();
  if (api === null) return defaultSite;
  return api || location.origin;
}

export function platformName(): string {
  if (isNativeApp()) return 'android';
  if (isDesktop()) return 'desktop';
  return pageConfig().platform ?? 'web';
}
