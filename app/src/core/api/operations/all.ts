import type { RouteTypes } from '../defineOperation';
import { accountOperations } from './account';
import { carromOperations } from './carrom';
import { contestOperations } from './contests';
import { joiningOperations } from './joining';
import { leaderboardOperations } from './leaderboards';
import { matchOperations } from './matches';
import { moneyOperations } from './money';
import { nativeOperations } from './native';
import { privateContestOperations } from './privateContests';
import { teamOperations } from './teams';
import { userDataOperations } from './userData';

export const baseOperations = {
  ...matchOperations,
  ...contestOperations,
  ...teamOperations,
  ...leaderboardOperations,
  ...joiningOperations,
  ...privateContestOperations,
  ...moneyOperations,
  ...userDataOperations,
  ...accountOperations,
};

export { carromOperations, nativeOperations };

/** What each route of the service takes and answers, for whoever plays the service. */
export type OperationTypes = RouteTypes<typeof baseOperations> &
  RouteTypes<typeof carromOperations> &
  RouteTypes<typeof nativeOperations>;
