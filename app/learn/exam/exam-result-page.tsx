import { Award } from 'lucide-react';
import { useEffect, useId, useRef } from 'react';
import type { ExamResult } from '../../core/engine/calls';
import { gameConfig } from '../../core/engine/progress/game-config';
import { isStudioCourseId } from '../../core/engine/studio/course-id';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { Confetti } from '../../ui/art/confetti';
import { Hero } from '../../ui/art/hero';
import { StarPlate } from '../../ui/art/star-plate';
import { Button } from '../../ui/button';
import { CountUp } from '../../ui/count-up';
import { navigate } from '../../ui/router';
import { StagePage } from '../../ui/stage-page';
import PartnerOfferCard from '../ads/partner-offer-card';
import { leaveTo } from '../player/lesson-home';
import styles from './exam-result-page.module.css';

interface ExamResultPageProps {
  courseId: string;
  result: ExamResult;
  exit: string;
  onRetry: () => void;
}

export function ExamResultPage({ courseId, result, exit, onRetry }: ExamResultPageProps) {
  const { passed, correct, total, score, certificate } = result;
  const { t } = useI18n();
  const { hero, outfit } = useAppStore((state) => state.game);
  const heading = useId();
  const button = useRef<HTMLButtonElement>(null);
  const percent = Math.round(score * 100);
  const toCertificate = certificate ? `/certificate/${certificate.id}` : '/certificates';
  const exitName = t(exit === '/learn' ? 'nav.learn' : 'common.back');

  // Focusing the button makes screen readers read the result, which is its description.
  useEffect(() => button.current?.focus({ preventScroll: true }), []);

  const main = !passed
    ? { label: t('common.retry'), go: onRetry }
    : {
        label: t('exam.getCert'),
        go: () => navigate(toCertificate, { replace: true }),
        icon: <Award size={22} />,
      };
  return (
    <>
      <Confetti run={passed} count={180} />
      <StagePage
        footer={
          <>
            <Button
              ref={button}
              block
              size="lg"
              icon={main.icon}
              aria-describedby={heading}
              onClick={main.go}
            >
              {main.label}
            </Button>
            <Button block variant="ghost" onClick={() => leaveTo(exit)}>
              {exitName}
            </Button>
          </>
        }
      >
        <StarPlate rays={passed}>
          <Hero
            className={styles.hero}
            id={hero}
            outfit={passed ? 'gradcap' : outfit}
            mood={passed ? 'happy' : 'sad'}
            size={170}
            label=""
          />
        </StarPlate>
        <div id={heading} className={styles.result} data-passed={passed}>
          <h1>{t(passed ? 'exam.passed' : 'exam.failed')}</h1>
          <b aria-hidden="true">
            <CountUp to={percent} />%
          </b>
          <p>
            {passed
              ? t('exam.score', { p: percent })
              : t('result.score', { p: percent, need: gameConfig.passScore * 100 })}
            {`\u00a0· ${correct}/${total}`}
          </p>
        </div>
        {!passed && <p>{t('exam.tips')}</p>}
        {passed && !isStudioCourseId(courseId) && <PartnerOfferCard courseId={courseId} />}
      </StagePage>
    </>
  );
}
