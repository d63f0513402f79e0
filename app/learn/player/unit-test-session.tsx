import { useLayoutEffect, useState } from 'react';
import { useCourseContent } from '../../core/course-content';
import { gameConfig } from '../../core/engine/progress/game-config';
import { useI18n } from '../../core/text';
import { LoadError } from '../../ui/load-error';
import { navigate } from '../../ui/router';
import { buildUnitTest, type SessionConfig } from '../session/session-config';
import { SessionIntro } from './session-intro';
import { SessionPlayer } from './session-player';
import { SessionLoading } from './session-views';

interface UnitTestSessionProps {
  courseId: string;
  /** Counted from 0. */
  unit: number;
}

/** Every new try has new questions. */
export default function UnitTestSession(props: UnitTestSessionProps) {
  const [round, setRound] = useState(0);
  return <Round key={round} {...props} onRetry={() => setRound(round + 1)} />;
}

function Round({ courseId, unit, onRetry }: UnitTestSessionProps & { onRetry: () => void }) {
  const { t } = useI18n();
  const [cfg, setCfg] = useState<SessionConfig>();
  const [started, setStarted] = useState(false);
  const { course, err, waiting, retry } = useCourseContent(cfg ? undefined : courseId);

  useLayoutEffect(() => {
    if (err === 'notFound') navigate('/learn', { replace: true });
    if (!course || cfg) return;
    const test = buildUnitTest(course, unit, t('exam.testTitle'));
    if (test.steps.length > 0) setCfg(test);
    else navigate('/learn', { replace: true });
  }, [course, err, cfg, unit, t]);

  if (cfg && started) return <SessionPlayer cfg={cfg} onRetry={onRetry} />;
  if (cfg) {
    return (
      <SessionIntro
        hero="bitbek"
        title={cfg.title}
        text={t('exam.testText', { n: cfg.steps.length, p: gameConfig.passScore * 100 })}
        onStart={() => setStarted(true)}
      />
    );
  }
  if (!err) return <SessionLoading />;
  return <LoadError cause="network" busy={waiting} onRetry={retry} />;
}
