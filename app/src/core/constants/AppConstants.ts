/*
 * Gathers the groups of constants from their own modules into one object, so that a caller can
 * reach them all through a single import. `Error` and `RegExp` are imported under other names,
 * which keeps the built-in ones usable in this module, and get their usual names back as keys
 * below.
 */
import { Api } from './Api';
import { ApiErrors } from './ApiErrors';
import { AsyncKeys } from './AsyncKeys';
import { CarromEnums } from './CarromEnums';
import { Config } from './Config';
import { Contest } from './Contest';
import { CreateTeam } from './CreateTeam';
import { DeepLink } from './DeepLink';
import { DownloadTeams } from './DownloadTeams';
import { EE } from './EE';
import { Error as ErrorConstants } from './Error';
import { Events } from './Events';
import { FootballEventsEnums } from './FootballEventsEnums';
import { HMS } from './HMS';
import { Leaderboard } from './Leaderboard';
import { LegacyEnums } from './LegacyEnums';
import { LocalStorage } from './LocalStorage';
import { LoyaltyEnums } from './LoyaltyEnums';
import { Match } from './Match';
import { Message } from './Message';
import { Msg } from './Msg';
import { Notifier } from './Notifier';
import { PageChangeTaxScreenEnum } from './PageChangeTaxScreenEnum';
import { PrivateContest } from './PrivateContest';
import { RegExp as Patterns } from './RegExp';
import { RuntimePermissionEnum } from './RuntimePermissionEnum';
import { Screen } from './Screen';
import { SplitTest } from './SplitTest';
import { Team } from './Team';
import { VBEFeatureList } from './VBEFeatureList';
import { VipEnums } from './VipEnums';
import { WebView } from './WebView';
import { Ws } from './Ws';

/**
 * The groups are held by reference, not copied: a value set later on `Config` is seen here as
 * well. Replacing a group in its own module with a new object would not reach this one.
 */
export const AppConstants = {
  LegacyEnums,
  Api,
  SplitTest,
  Match,
  ApiErrors,
  Contest,
  Error: ErrorConstants,
  Message,
  WebView,
  Screen,
  Config,
  Ws,
  Msg,
  DeepLink,
  Events,
  AsyncKeys,
  Leaderboard,
  LocalStorage,
  CreateTeam,
  Team,
  Notifier,
  RegExp: Patterns,
  PrivateContest,
  FootballEventsEnums,
  RuntimePermissionEnum,
  CarromEnums,
  LoyaltyEnums,
  VipEnums,
  DownloadTeams,
  VBEFeatureList,
  HMS,
  EE,
  PageChangeTaxScreenEnum,
};
