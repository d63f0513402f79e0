import { useEffect, useRef, useState } from 'react';
import { studioApi } from '../../core/api/studio-api';
import type { ErrorCode } from '../../core/engine/refusals';
import type { StudioMedia } from '../../core/engine/studio/course-card';
import { useAppStore } from '../../core/store';
import { type TextKey, useI18n } from '../../core/text';
import { addUnsavedCheck } from '../../core/unsaved-work';
import { errorCode } from '../../ui/form/form-errors';

export const megabyte = 1_048_576;

const types = ['video/mp4', 'video/webm'];

const errorKeys = {
  videoType: 'studio.videoType',
  videoTooBig: 'studio.videoBig',
  studioQuota: 'studio.videoQuota',
} as const satisfies { [Code in ErrorCode]?: TextKey<'studio'> };

const isKnown = (code: ErrorCode): code is keyof typeof errorKeys => Object.hasOwn(errorKeys, code);

/** One upload at a time. It ends with its component: the next lesson must not get this film. */
export function useUpload(courseId: string, maxMb: number, onDone: (media: StudioMedia) => void) {
  const { t } = useI18n<'studio'>();
  const { toast } = useAppStore.getState();
  const [sent, setSent] = useState<{ bytes: number; size: number }>();
  const running = useRef<AbortController>(null);
  const done = useRef(onDone);
  done.current = onDone;
  const cancel = () => running.current?.abort();
  useEffect(() => cancel, []);

  async function upload(file: File) {
    const { name, size, type } = file;
    const fail = (code: ErrorCode) => {
      const key = isKnown(code) ? errorKeys[code] : 'studio.videoFail';
      toast(t(key, { n: maxMb }), 'error');
    };
    if (!types.includes(type)) return fail('videoType');
    if (size > maxMb * megabyte) return fail('videoTooBig');

    const controller = new AbortController();
    running.current = controller;
    // Closing or reloading the page would lose the upload, so the browser asks first.
    const finish = addUnsavedCheck(() => !controller.signal.aborted);
    setSent({ bytes: 0, size });
    try {
      const id = await studioApi.upload(
        courseId,
        file,
        (bytes) => setSent({ bytes, size }),
        controller.signal,
      );
      if (controller.signal.aborted) throw new Error('aborted');
      done.current({ id, name, mime: type, size, received: size, status: 'ready' });
      toast(t('studio.videoDone'), 'success');
    } catch (error) {
      fail(errorCode(error));
    } finally {
      finish();
      if (running.current === controller) setSent(undefined);
    }
  }

  return { sent, upload, cancel };
}
