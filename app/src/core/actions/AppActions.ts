import * as BundleActions from './bundleActions';
import * as CarromPlayerActions from './carromPlayerActions';
import * as Challenger from './challengerActions';
import * as CoinsModal from './coinsModalActions';
import * as CompletedPlayerActions from './completedPlayerActions';
import * as ContestActions from './contestActions';
import * as ContestFilter from './contestFilterActions';
import * as ErrorActions from './errorActions';
import * as HeaderTooltipAction from './headerTooltipActions';
import * as HmsActions from './hmsActions';
import * as HomeActions from './homeActions';
import * as JoinedContestActions from './joinedContestActions';
import * as JoinFlowActions from './joinFlowActions';
import * as MatchSquadActions from './matchSquadActions';
import * as MyTeamActions from './myTeamActions';
import * as NotifierActions from './notifierActions';
import * as otaActions from './otaActions';
import * as PexoModal from './pexoModalActions';
import * as PlayerProfileActions from './playerProfileActions';
import * as PrizeModal from './prizeModalActions';
import * as ProductDrivenOverlayActions from './productDrivenOverlayActions';
import * as RootActions from './rootActions';
import * as TeamActions from './teamActions';
import * as TeamDetailsActions from './teamDetailsActions';
import * as TicketStore from './ticketStoreActions';
import * as TimerActions from './timerActions';

/** Every action creator, by group. */
export const AppActions = {
  RootActions,
  HomeActions,
  MatchSquadActions,
  CompletedPlayerActions,
  ContestActions,
  ErrorActions,
  JoinedContestActions,
  MyTeamActions,
  NotifierActions,
  PlayerProfileActions,
  TeamDetailsActions,
  JoinFlowActions,
  TicketStore,
  TeamActions,
  TimerActions,
  BundleActions,
  CarromPlayerActions,
  ProductDrivenOverlayActions,
  CoinsModal,
  otaActions,
  HmsActions,
  ContestFilter,
  PrizeModal,
  PexoModal,
  HeaderTooltipAction,
  Challenger,
};
