import { useEffect } from 'react';
import { call } from '../../core/api/call';
import { pushRecent } from '../../core/device/recent';
import { useI18n } from '../../core/text';
import { countText } from '../../ui/format';
import { usePageData } from '../../ui/page-data';
import { NotYet } from '../not-yet';
import { ClassPage } from './class-page';

export default function ClassScreen({ id }: { id: string }) {
  const { locale } = useI18n();
  const { data, ...fetching } = usePageData(id, () =>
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
  return data ? <ClassPage detail={data} {...fetching} /> : <NotYet {...fetching} />;
}
