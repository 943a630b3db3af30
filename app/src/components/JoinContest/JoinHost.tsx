import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { useAwaitsAnswer } from '@/appModals/awaitedAnswers';
import { resetJoinFlow } from '@/core/actions/joinFlowActions';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { Asking } from '@/ui/common/Asking';
import { JoinFlow } from './JoinFlow';
import { JoinDialog } from './laterViews';
import { JoinFlowContext } from './useJoin';

/** Runs the step that waited for money, once, when the money has come. */
function useAddedCash() {
  const { joinCallback, addCashSuccess } = useAppSelector((state) => state.joinFlow);
  const { dispatch } = useAppStore();
  useEffect(() => {
    if (!joinCallback || !addCashSuccess) return;
    dispatch(resetJoinFlow());
    joinCallback();
  }, [joinCallback, addCashSuccess, dispatch]);
}

/** Holds the join that is under way, over all screens: neither a push nor a scrolled list takes it away. */
export function JoinHost({ children }: { children: ReactNode }) {
  const store = useAppStore();
  const [flow] = useState(() => new JoinFlow(store));
  const join = useSyncExternalStore(flow.subscribe, flow.current, flow.current);
  const isAsking = useSyncExternalStore(flow.subscribe, flow.isAsking, flow.isAsking);
  const route = useAppSelector(({ root }) => root.nav.currentRoute);
  useEffect(() => flow.onArrival(), [route, flow]);
  // Whoever opens a dialog while they wait has turned to that one: no join comes up over it.
  const hasDialog = useAppSelector(({ appModals }) => appModals.modals.length > 0);
  useEffect(() => {
    if (hasDialog) flow.questions.drop();
    else flow.uncovered();
  }, [hasDialog, flow]);
  useEffect(() => flow.stop, [flow]);
  useEffect(
    () =>
      Events.listen({
        [EventNames.LINK_OPENS_SCREEN]: flow.leave,
        [EventNames.JOINING_HAS_ENDED]: flow.endMatch,
      }),
    [flow],
  );
  useAddedCash();
  useAwaitsAnswer(isAsking || !!join?.isPaying);
  return (
    <JoinFlowContext value={flow}>
      {children}
      {isAsking ? <Asking /> : null}
      {join ? <JoinDialog flow={flow} join={join} /> : null}
    </JoinFlowContext>
  );
}
