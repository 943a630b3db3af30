import { useAppSelector } from '@/core/store/hooks';
import { useKeptState } from '../../contestPlace';

/**
 * Who has joined few contests for a score sees first what they are about. Only a new count turns the tile back to
 * that: other news about the user must not take a choice away.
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
