import { ApiError } from '../../core/api/api-client';
import { studioApi } from '../../core/api/studio-api';
import { studioPathFor } from '../../core/engine/account/profile';
import { isStudioCourseId } from '../../core/engine/studio/course-id';
import { useFetched } from '../../core/fetched';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Button } from '../../ui/button';
import { EmptyState } from '../../ui/empty-state';
import { navigate } from '../../ui/router';
import { NotYet } from '../not-yet';
import { EditorPage } from './editor-page';
import { fetchCourse } from './use-course';

/** Where an author writes a course. */
export default function CourseEditor({ id }: { id: string }) {
  // The id comes from the address and goes into a request's path, where it could name another call.
  const isId = isStudioCourseId(id);
  const { data, error, ...fetching } = useFetched(isId ? id : undefined, async () => {
    const [detail, { limits }] = await Promise.all([fetchCourse(id), studioApi.mine()]);
    return { detail, limits };
  });

  if (data) return <EditorPage id={id} {...data} />;
  const isGone = !isId || (error instanceof ApiError && [403, 404].includes(error.status));
  return isGone ? <CourseGone /> : <NotYet error={error} {...fetching} />;
}

function CourseGone() {
  const { t } = useI18n<'studio'>();
  const role = useAppStore((state) => state.profile?.role);
  return (
    <EmptyState
      page
      mood="sad"
      title={t('market.gone')}
      action={
        <Button onClick={() => navigate(studioPathFor(role), { replace: true })}>
          {t('studio.title')}
        </Button>
      }
    />
  );
}
