import * as CarromHelper from './CarromHelper';
import * as Contest from './Contest';
import * as DateHelpers from './DateHelpers';
import * as DownloadTeams from './DownloadTeams';
import * as ExperimentHelpers from './ExperimentHelpers';
import * as Filters from './Filters';
import * as FootballEvents from './FootballEvents';
import * as LoginReg from './LoginReg';
import * as Loyalty from './Loyalty';
import * as MatchCenter from './MatchCenter';
import * as MultipleClicksHandler from './MultipleClicksHandler';
import * as PexoWebViewHelper from './PexoWebViewHelper';
import * as PrivateContest from './PrivateContest';
import * as Serializer from './Serializer';
import * as UserDataHelpers from './UserDataHelpers';

/** Several groups have a `formatMoney` or an `isRegStarted` of their own: call them by group. */
export const Helpers = {
  MatchCenter,
  Contest,
  Serializer,
  PrivateContest,
  FootballEvents,
  CarromHelper,
  LoginReg,
  Filters,
  Loyalty,
  DownloadTeams,
  PexoWebViewHelper,
  MultipleClicksHandler,
  ExperimentHelpers,
  UserDataHelpers,
  DateHelpers,
};
