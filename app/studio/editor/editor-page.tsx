import { useId, useState } from 'react';
import type { StudioCourseDetail, StudioLimits } from '../../core/engine/studio/course-card';
import type { LessonPlace } from '../../core/engine/studio/translations';
import page from '../../ui/page.module.css';
import { tabId } from '../../ui/tabs';
import { EditorHead } from './editor-head';
import { type EditorTab, EditorTabs } from './editor-tabs';
import { LessonsTab } from './lessons-tab';
import { useCourse } from './use-course';
import { usePreview } from './use-preview';

interface EditorPageProps {
  id: string;
  detail: StudioCourseDetail;
  limits: StudioLimits;
}

export function EditorPage({ id, detail, limits }: EditorPageProps) {
  const course = useCourse(id, detail, limits);
  const { meta, tr, issues } = course;
  const panel = useId();
  const [tab, setTab] = useState<EditorTab>('content');
  const [sel, setSel] = useState<LessonPlace>({ u: 0, l: 0 });
  const preview = usePreview(id, course);

  return (
    <div className={page.page}>
      <EditorHead
        title={meta.title}
        card={course.course}
        saveState={course.saveState}
        save={course.save}
        onPreview={() => preview(sel)}
      />
      <EditorTabs
        panel={panel}
        tab={tab}
        onChange={setTab}
        languages={1 + Object.keys(tr).length}
        issues={issues.length}
      />
      <div id={panel} role="tabpanel" aria-labelledby={tabId(panel, tab)}>
        {tab === 'content' && (
          <LessonsTab id={id} course={course} limits={limits} sel={sel} setSel={setSel} />
        )}
      </div>
    </div>
  );
}
