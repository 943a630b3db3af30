import { useAppSelector } from '@/core/store/hooks';
import { useKeptState } from '../../contestPlace';

/**
 * A user who has joined few contests for a score first sees what they are about. Only a new count brings this
 * introduction back: other changes of the user's data must not undo a choice.
 */
export function useScoreIntro(contestId: number, isOnPage: boolean) {
  const counter = useAppSelector(({ allHMSData }) => allHMSData.featureData?.contests?.btsContestJoined);
  const { count = 0, maxcount = 0 } = counter ?? {};
  const isNew = !isOnPage && count < maxcount;
  const key = counter ? `${count}/${maxcount}` : '';
  const [step, setStep] = useKeptState(`intro ${contestId}`, () => ({ key, isIntro: isNew }));
  if (step.key !== key) setStep({ key, isIntro: counter ? isNew : step.isIntro });
  return {
    isIntro: step.isIntro,
    /** A user who knows such contests has nothing to go back to. */
    hasBack: !isOnPage && (!counter || isNew),
    turnTo: (isIntro: boolean) => setStep({ key, isIntro }),
  };
}
