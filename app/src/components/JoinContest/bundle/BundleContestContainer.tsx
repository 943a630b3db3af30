/*
 * Keeps one BundleFlow for as long as the container is mounted, feeds it app-wide events and shows
 * a window whenever it holds a bundle.
 */
import { useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { useAwaitsAnswer } from '@/appModals/awaitedAnswers';
import { Contest } from '@/core/constants/Contest';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { useAppStore } from '@/core/store/hooks';
import { BundleWindow } from '../laterViews';
import { JoinFlowContext } from '../useJoin';
import { BundleFlow } from './BundleFlow';

const { CREATE_TEAM_SUCCESS, JOIN_CONTEST_SUCCESSFUL } = Contest.BUNDLE_TRIGGER;

function useTriggers(flow: BundleFlow) {
  useEffect(() => {
    // Binds the trigger first and takes the match from the event, so both kinds of success share
    // one path.
    const after =
      (triggerId: number) =>
      ({ matchId }: { matchId: number }) =>
        void flow.offerAfter({ matchId, triggerId });
    // What listen returns is the effect's cleanup, which keeps a remount from handling events
    // twice. The flow's methods are passed bare, so they must work without their object.
    return Events.listen({
      [EventNames.BUNDLE_CONTEST_BACK_TRIGGER]: flow.leaveContests,
      [EventNames.BUNDLE_CREATE_TEAM_TRIGGER]: after(CREATE_TEAM_SUCCESS),
      [EventNames.BUNDLE_JOIN_SUCCESS_TRIGGER]: after(JOIN_CONTEST_SUCCESSFUL),
      [EventNames.BUNDLE_CONTEST_JOIN_VALIDATE]: flow.validate,
      [EventNames.LINK_OPENS_SCREEN]: flow.leave,
      [EventNames.JOINING_HAS_ENDED]: flow.endMatch,
    });
  }, [flow]);
}

/** The one place for offers of several contests, over whatever screen is open. */
export function BundleContestContainer() {
  const store = useAppStore();
  const joins = useContext(JoinFlowContext);
  // The initializer runs on the first render only: a later change of the context's value doesn't
  // reach this flow.
  const [flow] = useState(() => new BundleFlow(store, joins));
  const bundle = useSyncExternalStore(flow.subscribe, flow.current, flow.current);
  useTriggers(flow);
  useAwaitsAnswer(!!bundle && (bundle.isAsking || bundle.isPaying));
  return bundle ? <BundleWindow flow={flow} bundle={bundle} /> : null;
}
