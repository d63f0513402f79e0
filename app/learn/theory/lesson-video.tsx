import { apiBase } from '../../core/device/page-config';
import type { StudioVideo } from '../../core/engine/studio/video-link';
import { videoEmbedUrl } from '../../core/engine/studio/video-link';
import styles from './lesson-video.module.css';

/** The address of a video that plays in the app itself, not in another service's player. */
export function videoSource({ kind, ref, src }: StudioVideo): string | undefined {
  if (kind === 'url') return ref;
  if (kind !== 'file' || !src) return undefined;
  return src.startsWith('http') ? src : `${apiBase() ?? ''}${src}`;
}

/** After an error, reloads the video at the same position: browsers don't retry by themselves. */
function tryAgain({ currentTarget: video }: { currentTarget: HTMLVideoElement }) {
  setTimeout(() => {
    if (!video.isConnected) return;
    const { currentTime } = video;
    video.load();
    video.currentTime = currentTime;
  }, 10_000);
}

/** An upload that isn't finished yet shows nothing. */
export function LessonVideo({ video, title }: { video: StudioVideo; title: string }) {
  const embedded = videoEmbedUrl(video);
  const source = videoSource(video);
  return (
    <div className={styles.video}>
      {embedded ? (
        <iframe
          src={embedded}
          title={title}
          loading="lazy"
          allow="accelerometer; encrypted-media; gyroscope; picture-in-picture; fullscreen"
          allowFullScreen
          referrerPolicy="strict-origin-when-cross-origin"
        />
      ) : (
        source && (
          // biome-ignore lint/a11y/useMediaCaption: authors upload videos without captions
          <video
            src={source}
            controls
            controlsList="nodownload"
            playsInline
            preload="metadata"
            aria-label={title}
            onError={tryAgain}
          />
        )
      )}
    </div>
  );
}
