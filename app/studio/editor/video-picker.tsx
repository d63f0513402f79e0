import { FileVideo, Link, Upload, Video, X } from 'lucide-react';
import { useId, useState } from 'react';
import type { StudioLimits, StudioMedia } from '../../core/engine/studio/course-card';
import { parseVideoLink, type StudioVideo } from '../../core/engine/studio/video-link';
import { useI18n } from '../../core/text';
import { LessonVideo } from '../../learn/theory/lesson-video';
import { FormField } from '../../ui/form/field';
import { SegmentedControl } from '../../ui/form/segmented';
import { ProgressBar } from '../../ui/progress-bar';
import { tabId } from '../../ui/tabs';
import { megabyte, useUpload } from './use-upload';
import styles from './video-picker.module.css';

export interface VideoPickerProps {
  video: StudioVideo | undefined;
  /** Called without a video to remove it. */
  onChange: (video?: StudioVideo) => void;
  courseId: string;
  limits: StudioLimits;
  media: readonly StudioMedia[];
  setMedia: (change: (media: StudioMedia[]) => StudioMedia[]) => void;
}

const linkStarts = { youtube: 'https://youtu.be/', vimeo: 'https://vimeo.com/', url: '', file: '' };

const isLink = (video?: StudioVideo) => video !== undefined && video.kind !== 'file';
const linkOf = (video?: StudioVideo) =>
  video && isLink(video) ? linkStarts[video.kind] + video.ref : '';

/** Sets or removes the film of a lesson: a link, or a file that is sent to the server. */
export function VideoPicker({
  video,
  onChange,
  courseId,
  limits,
  media,
  setMedia,
}: VideoPickerProps) {
  const { t } = useI18n<'studio'>();
  const panel = useId();
  const [mode, setMode] = useState<'link' | 'file'>(video?.kind === 'file' ? 'file' : 'link');
  const link = useTypedLink(video, onChange);
  const upload = useUpload(courseId, limits.maxVideoMb, (added) => {
    setMedia((known) => [...known, added]);
    onChange({ kind: 'file', ref: added.id });
  });
  const file = video?.kind === 'file' ? media.find(({ id }) => id === video.ref) : undefined;
  // Merging the versions of two devices drops `src`.
  const src = video?.src ?? file?.src;

  return (
    <section className={styles.picker} aria-label={t('studio.video')}>
      <header>
        <Video size={20} aria-hidden="true" />
        <h3>{t('studio.video')}</h3>
        {video && (
          <button type="button" onClick={() => link.type('', true)}>
            <X size={16} aria-hidden="true" />
            {t('studio.videoRemove')}
          </button>
        )}
      </header>
      <SegmentedControl
        label={t('studio.video')}
        panel={panel}
        value={mode}
        onChange={setMode}
        options={[
          { value: 'link', label: <Choice icon={Link} text={t('studio.videoLink')} /> },
          { value: 'file', label: <Choice icon={Upload} text={t('studio.videoFile')} /> },
        ]}
      />
      <div id={panel} role="tabpanel" aria-labelledby={tabId(panel, mode)}>
        {mode === 'link' ? (
          <FormField
            htmlFor={`${panel}-input`}
            hint={t('studio.videoLinkHint')}
            error={link.isBad && t('studio.videoLinkBad')}
          >
            <input
              id={`${panel}-input`}
              inputMode="url"
              autoComplete="off"
              aria-label={t('studio.videoLink')}
              placeholder="youtu.be/… · vimeo.com/…"
              value={link.text}
              onInput={(event) => link.type(event.currentTarget.value)}
            />
          </FormField>
        ) : (
          <VideoFile {...upload} name={file?.name} limits={limits} />
        )}
      </div>
      {video && (isLink(video) || src) ? (
        <LessonVideo video={{ ...video, src }} title="preview" />
      ) : (
        file && <p>{t('studio.videoSaved')}</p>
      )}
    </section>
  );
}

function Choice({ icon: Icon, text }: { icon: typeof Link; text: string }) {
  return (
    <span className={styles.choice}>
      <Icon size={16} aria-hidden="true" />
      {text}
    </span>
  );
}

/** A typed link stays as it is until the lesson gets its video from elsewhere. */
function useTypedLink(video: StudioVideo | undefined, onChange: VideoPickerProps['onChange']) {
  /** What was typed, and the video that the lesson had then. */
  const [typed, setTyped] = useState<{ text: string; ref: string | undefined }>();
  const text = typed && typed.ref === video?.ref ? typed.text : linkOf(video);
  return {
    text,
    isBad: text.trim() !== '' && !parseVideoLink(text),
    /** An emptied field removes a link, but an uploaded film only if `isRemoved`. */
    type(next: string, isRemoved = isLink(video)) {
      const found = parseVideoLink(next);
      const stays = !found && (next.trim() !== '' || !isRemoved);
      setTyped({ text: next, ref: (stays ? video : found)?.ref });
      if (!stays) onChange(found);
    },
  };
}

interface VideoFileProps extends ReturnType<typeof useUpload> {
  /** The file name of the lesson's uploaded film. */
  name: string | undefined;
  limits: StudioLimits;
}

function VideoFile({ sent, upload, cancel, name, limits }: VideoFileProps) {
  const { t } = useI18n<'studio'>();
  const megabytes = (bytes: number) => Math.round(bytes / megabyte);
  const quota = t('studio.quotaLine', { used: limits.usedMb, quota: limits.quotaMb });
  if (sent) {
    const { bytes, size } = sent;
    return (
      <div className={styles.progress}>
        <ProgressBar value={bytes} max={size} color="gold" label={t('studio.uploading')} />
        <p>{t('studio.uploading')}</p>
        <p>
          {Math.round((bytes / (size || 1)) * 100)}% · {megabytes(bytes)}/{megabytes(size)}{' '}
          {t('studio.mb')}
        </p>
        <p>{quota}</p>
        <button type="button" onClick={cancel}>
          {t('common.cancel')}
        </button>
      </div>
    );
  }
  return (
    <>
      <label className={styles.zone}>
        <input
          type="file"
          accept="video/mp4,video/webm"
          onChange={(event) => {
            const [file] = event.currentTarget.files ?? [];
            // Reset, so that the same file can be picked again.
            event.currentTarget.value = '';
            if (file) void upload(file);
          }}
        />
        <FileVideo size={28} aria-hidden="true" />
        <b>{name ?? t('studio.pickFile')}</b>
        <span>{t('studio.fileHint', { n: limits.maxVideoMb })}</span>
      </label>
      <p className={styles.quota}>{quota}</p>
    </>
  );
}
