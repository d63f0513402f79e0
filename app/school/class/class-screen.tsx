import { useEffect } from 'react';
import { call } from '../../core/api/call';
import { pushRecent } from '../../core/device/recent';
import { useI18n } from '../../core/text';
import { errorCode } from '../../ui/form/form-errors';
import { countText } from '../../ui/format';
import { usePageData } from '../../ui/page-data';
import { NotYet } from '../not-yet';
import { ClassPage } from './class-page';

export default function ClassScreen({ id }: { id: string }) {
  const { locale } = useI18n();
  const { data, reload, ...fetching } = usePageData(id, () =>
    call('GET /api/teacher/classes/:id', { params: { id } }),
  );
  useEffect(() => {
    if (!data) return;
    pushRecent({
      go: `/teacher/class/${encodeURIComponent(id)}`,
      title: data.class.name,
      sub: countText(locale, data.students.length, 'student'),
      kind: 'class',
    });
  }, [data]);
  // Somebody else has deleted the class meanwhile.
  const isGone = errorCode(fetching.error) === 'notFound';
  return data && !isGone ? <ClassPage detail={data} reload={reload} /> : <NotYet {...fetching} />;
}
