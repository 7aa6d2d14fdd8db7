import { lazy, Suspense, useEffect, useRef } from 'react';

import { MissionComplete, XPSlotMachine } from '@/components/reveal';
import type { SiteMission } from '@/data/sites/pages/types';
import { NTO_MAIN_IMAGES } from '@/data/sites/media';
import { cdnImage } from '@/services/media';
import { useTc } from '@/translations/useTc';
import { usePauseCelebrations } from '@/components/reveal/usePauseCelebrations';

import { QuizTaskDialog } from './QuizTaskDialog';
import type { SiteMissionState } from './useMission';

const MissionCamera = lazy(() => import('@/components/camera/MissionCamera'));

type Props = { siteId: number; mission?: SiteMission; state: SiteMissionState };

/** The modals of the tasks and of the mission's reward. */
export function MissionDialogs({ siteId, mission, state }: Props) {
  const tc = useTc();
  const { quizTask, photoTask, verifyingIndex, celebration, setCelebration } = state;
  usePauseCelebrations(celebration !== null);
  const pauseTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pauseTimer.current), []);
  const slotsDone = () => {
    setCelebration('pause');
    pauseTimer.current = setTimeout(() => setCelebration('complete'), 300);
  };
  return (
    <>
      {quizTask && (
        <QuizTaskDialog
          key={quizTask.index}
          task={quizTask.task}
          isVerifying={verifyingIndex === quizTask.index}
          onAnswer={(answer) => void state.answerGiven(answer)}
          onClose={state.closeQuiz}
        />
      )}
      {photoTask && (
        <Suspense>
          <MissionCamera
            taskText={tc(photoTask.task.text)}
            onCapture={(uri) => void state.photoTaken(uri)}
            onClose={state.closeCamera}
          />
        </Suspense>
      )}
      <XPSlotMachine
        visible={celebration === 'slots'}
        rewards={state.rewardRows}
        boost={state.boost}
        onComplete={slotsDone}
      />
      <MissionComplete
        visible={celebration === 'complete'}
        missionName={tc(mission?.title ?? '')}
        heroImage={cdnImage(NTO_MAIN_IMAGES[siteId]!)}
        onClose={() => setCelebration(null)}
      />
    </>
  );
}
