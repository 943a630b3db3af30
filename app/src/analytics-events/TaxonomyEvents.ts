import { AddCashEvents } from './groups/AddCashEvents';
import { AddressFormEvents } from './groups/AddressFormEvents';
import { AppLoadEvents } from './groups/AppLoadEvents';
import { BonanzaEvents } from './groups/BonanzaEvents';
import { BonusCashEvents } from './groups/BonusCashEvents';
import { BonusEvents } from './groups/BonusEvents';
import { BteContestEvents } from './groups/BteContestEvents';
import { BteLeaderboardEvents } from './groups/BteLeaderboardEvents';
import { BtsEvents } from './groups/BtsEvents';
import { BundleContestEvents } from './groups/BundleContestEvents';
import { CarromEvents } from './groups/CarromEvents';
import { ChallengerEvents } from './groups/ChallengerEvents';
import { ContestDetailsEvents } from './groups/ContestDetailsEvents';
import { ContestFiltersEvents } from './groups/ContestFiltersEvents';
import { ContestsEvents } from './groups/ContestsEvents';
import { ContestsV2Events } from './groups/ContestsV2Events';
import { CreateTeamEvents } from './groups/CreateTeamEvents';
import { DeeplinkEvents } from './groups/DeeplinkEvents';
import { DownloadTeamsEvents } from './groups/DownloadTeamsEvents';
import { FabEvents } from './groups/FabEvents';
import { FooterEvents } from './groups/FooterEvents';
import { GenericEvents } from './groups/GenericEvents';
import { InviteFriendsEvents } from './groups/InviteFriendsEvents';
import { InviteWithCodeEvents } from './groups/InviteWithCodeEvents';
import { IosAppRatingEvents } from './groups/IosAppRatingEvents';
import { JoinFlowEvents } from './groups/JoinFlowEvents';
import { KycEvents } from './groups/KycEvents';
import { LeaderboardEvents } from './groups/LeaderboardEvents';
import { LocationErrorEvents } from './groups/LocationErrorEvents';
import { LoginRegEvents } from './groups/LoginRegEvents';
import { LoyaltyEvents } from './groups/LoyaltyEvents';
import { MatchCenterEvents } from './groups/MatchCenterEvents';
import { MyTeamsEvents } from './groups/MyTeamsEvents';
import { NotificationCenterEvents } from './groups/NotificationCenterEvents';
import { OtaEvents } from './groups/OtaEvents';
import { PickerEvents } from './groups/PickerEvents';
import { PokerEvents } from './groups/PokerEvents';
import { PrivateContestEvents } from './groups/PrivateContestEvents';
import { PromoCashExpiryEvents } from './groups/PromoCashExpiryEvents';
import { QuizzerEvents } from './groups/QuizzerEvents';
import { SampleEvents } from './groups/SampleEvents';
import { ScoreBoardEvents } from './groups/ScoreBoardEvents';
import { SmartWinEvents } from './groups/SmartWinEvents';
import { SubstituteEvents } from './groups/SubstituteEvents';
import { SwitchAppEvents } from './groups/SwitchAppEvents';
import { TeamPreviewEvents } from './groups/TeamPreviewEvents';
import { TicketPassEvents } from './groups/TicketPassEvents';
import { TicketStoreEvents } from './groups/TicketStoreEvents';
import { TopZoneEvents } from './groups/TopZoneEvents';
import { VariableEntryFeeEvents } from './groups/VariableEntryFeeEvents';
import { VideoEvents } from './groups/VideoEvents';

/**
 * Every event that the client can send: group, then event.
 *
 * A group is a file, a row an event: `eventsOf(journey)` makes the usual one from its label, the slots that
 * it fills and, where it starts its journey, the initiation point; `opener` one that only starts a journey.
 * Slots that several groups fill alike are in slots.ts; those that one group repeats stand above its table.
 */
export const TaxonomyEvents = {
  SAMPLE: SampleEvents,
  CONTESTS: ContestsEvents,
  CONTESTSV2: ContestsV2Events,
  LEADERBOARD: LeaderboardEvents,
  MATCHCENTER: MatchCenterEvents,
  ADDCASH: AddCashEvents,
  GENERIC: GenericEvents,
  SWITCH_APP: SwitchAppEvents,
  CREATE_TEAM: CreateTeamEvents,
  INVITE_FRIENDS: InviteFriendsEvents,
  INVITE_WITH_CODE: InviteWithCodeEvents,
  TOP_ZONE: TopZoneEvents,
  FOOTER: FooterEvents,
  JOIN_FLOW: JoinFlowEvents,
  MY_TEAMS: MyTeamsEvents,
  TEAM_PREVIEW: TeamPreviewEvents,
  DEEPLINK: DeeplinkEvents,
  SCORE_BOARD: ScoreBoardEvents,
  TICKET_STORE: TicketStoreEvents,
  TICKET_PASS: TicketPassEvents,
  BONUS: BonusEvents,
  VIDEO: VideoEvents,
  BTE_CONTEST: BteContestEvents,
  BTE_LEADERBOARD: BteLeaderboardEvents,
  OTA: OtaEvents,
  VARIABLE_ENTRYFEE: VariableEntryFeeEvents,
  KYC: KycEvents,
  BTS: BtsEvents,
  CONTEST_FILTERS: ContestFiltersEvents,
  PRIVATE_CONTEST: PrivateContestEvents,
  BUNDLE_CONTEST: BundleContestEvents,
  IOS_APP_RATING: IosAppRatingEvents,
  SUBSTITUTE: SubstituteEvents,
  CARROM: CarromEvents,
  BONANZA: BonanzaEvents,
  ADDRESSFORM: AddressFormEvents,
  LOGINREG: LoginRegEvents,
  LOCATION_ERROR: LocationErrorEvents,
  LOYALTY: LoyaltyEvents,
  BONUSCASH: BonusCashEvents,
  DOWNLOADTEAMS: DownloadTeamsEvents,
  PICKER: PickerEvents,
  APPLOAD: AppLoadEvents,
  CONTEST_DETAILS: ContestDetailsEvents,
  FAB: FabEvents,
  NOTIFICATION_CENTER: NotificationCenterEvents,
  PROMOCASH_EXPIRY: PromoCashExpiryEvents,
  POKER: PokerEvents,
  QUIZZER: QuizzerEvents,
  CHALLENGER: ChallengerEvents,
  SMART_WIN: SmartWinEvents,
};
