export interface StudioVideo {
  kind: 'youtube' | 'vimeo' | 'url' | 'file';
  /** The video's id at its service, the address of a file, or the id of an uploaded one. */
  ref: string;
  /** Where an uploaded file plays; only the server writes it. */
  src?: string;
}

// Browsers and Node both have `URL`, but the rules are compiled without the types of either.
declare const URL: new (
  address: string,
) => {
  href: string;
  protocol: string;
  hostname: string;
  pathname: string;
  searchParams: { get(name: string): string | null };
};

const youtubeId = /^[\w-]{11}$/;
const vimeoId = /^\d{6,12}$/;
const mediaId = /^m-[a-z0-9]{6,16}$/;

/** Reads what an author typed: a YouTube or Vimeo page, or the address of a video file. */
export function parseVideoLink(typed: string | null | undefined): StudioVideo | undefined {
  const text = (typed ?? '').trim();
  return text.length <= 500 ? readAddress(text) : undefined;
}

function readAddress(text: string): StudioVideo | undefined {
  const address = parseAddress(/^[a-z][a-z\d+.-]*:\/\//i.test(text) ? text : `https://${text}`);
  // In Chrome, `My films/lesson.mp4` has the host `my%20films`, which the server takes for no address.
  if (address?.protocol !== 'https:' || address.hostname.includes('%')) return undefined;

  const { pathname, searchParams } = address;
  switch (address.hostname.replace(/^(www|m)\./, '')) {
    case 'youtu.be':
      return youtube(pathname.split('/')[1]);
    case 'youtube.com':
    case 'youtube-nocookie.com':
      return (
        youtube(searchParams.get('v')) ??
        youtube(/^\/(?:embed|shorts|live|v)\/([\w-]{11})/.exec(pathname)?.[1])
      );
    case 'vimeo.com':
    case 'player.vimeo.com': {
      const id = /\/(\d{6,12})(?:\/|$)/.exec(pathname)?.[1];
      return id ? { kind: 'vimeo', ref: id } : undefined;
    }
    default:
      return /\.(mp4|webm)$/i.test(pathname) ? { kind: 'url', ref: address.href } : undefined;
  }
}

function parseAddress(text: string) {
  try {
    return new URL(text);
  } catch {
    // Not an address: the author sees that the link wasn't understood.
    return undefined;
  }
}

function youtube(id: string | null | undefined): StudioVideo | undefined {
  return id && youtubeId.test(id) ? { kind: 'youtube', ref: id } : undefined;
}

/** Whether a stored value is a video that the player can show. */
export function isValidVideo(value: unknown): value is StudioVideo {
  if (typeof value !== 'object' || value === null) return false;
  const video = value as Record<string, unknown>;
  const ref = String(video.ref);
  switch (video.kind) {
    case 'youtube':
      return youtubeId.test(ref);
    case 'vimeo':
      return vimeoId.test(ref);
    case 'url': {
      // No limit on the length here: letters such as ш become longer when the parser encodes them.
      const read = readAddress(ref);
      return read?.kind === 'url' && read.ref === ref;
    }
    case 'file':
      return mediaId.test(ref);
    default:
      return false;
  }
}

/** The page to embed; files have none and play in the page itself. */
export function videoEmbedUrl({ kind, ref }: StudioVideo): string | undefined {
  if (kind === 'youtube') {
    return `https://www.youtube-nocookie.com/embed/${ref}?rel=0&modestbranding=1`;
  }
  if (kind === 'vimeo') return `https://player.vimeo.com/video/${ref}?dnt=1`;
  return undefined;
}
