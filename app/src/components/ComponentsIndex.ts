import type { ComponentType } from 'react';
import { lazyView } from '@/core/helpers/lazyView';

/** What screens of other features ask for by name. */
type SharedComponent =
  | 'AddCashBtn'
  | 'BTEContestCard'
  | 'BTEContestDetailCard'
  | 'BTEJoinedContestCard'
  | 'BTELeaderboardContestDetail'
  | 'BTELeaderboardTable'
  | 'BTEPrizeStructureModal'
  | 'BTESuperMegaContestCard'
  | 'BTEVipContestDetailCard'
  | 'BTEVipExclusiveSpecialCard'
  | 'BTSContestDetailCard'
  | 'BTSJoinedContestCard'
  | 'BTSLeaderboardContestDetail'
  | 'BTSLeaderboardTable'
  | 'BTSPrizeStructureModal'
  | 'BonusRelease'
  | 'ChooseTeamTable'
  | 'ContestCard'
  | 'ContestDetailCard'
  | 'ContestList'
  | 'FixtureCard'
  | 'JoinConfirmOptionsModalBody'
  | 'JoinedContestCard'
  | 'LeaderboardTable'
  | 'LeaderboardTeamHeader'
  | 'LiveMatchTeamHeader'
  | 'LumbrelModal'
  | 'MyTeamCard'
  | 'MyTeamPreviewHeader'
  | 'PanDetailsModalContent'
  | 'PrivateContestForm'
  | 'PrivateJoinedContestCard'
  | 'PrivateLeaderboardContestDetail'
  | 'PromoVipContestDetailCard'
  | 'RoleTabItem'
  | 'ScreenError'
  | 'SquadList'
  | 'SuperMegaContestCard'
  | 'TeamCreationHeader'
  | 'UltimateTeamHeader'
  | 'VipNormalContestCard';

/** The shared components that exist, each loaded when it is first drawn. */
export const ComponentsIndex = {
  AddCashBtn: lazyView(async () => (await import('@/wallet/header/AddCashBtn')).AddCashBtn),
  BTEContestCard: lazyView(
    async () => (await import('./Contests/twists/expert/BTEContestCard')).BTEContestCard,
  ),
  BTEContestDetailCard: lazyView(
    async () => (await import('./ContestDetail/card/BTEContestDetailCard')).BTEContestDetailCard,
  ),
  BTEJoinedContestCard: lazyView(
    async () => (await import('./MyJoinedContests/cards/BTEJoinedContestCard')).BTEJoinedContestCard,
  ),
  BTELeaderboardContestDetail: lazyView(
    async () =>
      (await import('./ContestDetail/result/BTELeaderboardContestDetail')).BTELeaderboardContestDetail,
  ),
  BTELeaderboardTable: lazyView(
    async () => (await import('./Leaderboard/expert/BTELeaderboardTable')).BTELeaderboardTable,
  ),
  BTEPrizeStructureModal: lazyView(
    async () => (await import('./Contests/twists/expert/BTEPrizeStructureModal')).BTEPrizeStructureModal,
  ),
  BTESuperMegaContestCard: lazyView(
    async () => (await import('./Contests/twists/expert/BTESuperMegaContestCard')).BTESuperMegaContestCard,
  ),
  BTEVipContestDetailCard: lazyView(
    async () => (await import('./Contests/twists/vip/BTEVipContestDetailCard')).BTEVipContestDetailCard,
  ),
  BTEVipExclusiveSpecialCard: lazyView(
    async () => (await import('./Contests/twists/vip/BTEVipExclusiveSpecialCard')).BTEVipExclusiveSpecialCard,
  ),
  BTSContestDetailCard: lazyView(
    async () => (await import('./Contests/twists/score/BTSContestDetailCard')).BTSContestDetailCard,
  ),
  BTSJoinedContestCard: lazyView(
    async () => (await import('./Contests/twists/score/BTSJoinedContestCard')).BTSJoinedContestCard,
  ),
  BTSLeaderboardContestDetail: lazyView(
    async () =>
      (await import('./Contests/twists/score/BTSLeaderboardContestDetail')).BTSLeaderboardContestDetail,
  ),
  BTSLeaderboardTable: lazyView(
    async () => (await import('./ContestDetail/score/BTSLeaderboardTable')).BTSLeaderboardTable,
  ),
  BTSPrizeStructureModal: lazyView(
    async () => (await import('./Contests/twists/score/BTSPrizeStructureModal')).BTSPrizeStructureModal,
  ),
  BonusRelease: lazyView(async () => (await import('@/wallet/header/BonusRelease')).BonusRelease),
  ChooseTeamTable: lazyView(
    async () => (await import('./CreateTeam/chooseTeam/ChooseTeamTable')).ChooseTeamTable,
  ),
  ContestCard: lazyView(async () => (await import('./Contests/contestCard/ContestCard')).ContestCard),
  ContestDetailCard: lazyView(
    async () => (await import('./ContestDetail/card/ContestDetailCard')).ContestDetailCard,
  ),
  ContestList: lazyView(async () => (await import('./Contests/table/ContestList')).ContestList),
  FixtureCard: lazyView(async () => (await import('./Lobby/matchTile/FixtureCard')).FixtureCard),
  JoinConfirmOptionsModalBody: lazyView(
    async () =>
      (await import('./JoinContest/dialog/JoinConfirmOptionsModalBody')).JoinConfirmOptionsModalBody,
  ),
  JoinedContestCard: lazyView(
    async () => (await import('./MyJoinedContests/cards/JoinedContestCard')).JoinedContestCard,
  ),
  LeaderboardTable: lazyView(
    async () => (await import('./Leaderboard/table/LeaderboardTable')).LeaderboardTable,
  ),
  LeaderboardTeamHeader: lazyView(
    async () => (await import('./CreateTeam/preview/headers/LeaderboardTeamHeader')).LeaderboardTeamHeader,
  ),
  LiveMatchTeamHeader: lazyView(
    async () => (await import('./CreateTeam/preview/headers/PointsHeader')).LiveMatchTeamHeader,
  ),
  LumbrelModal: lazyView(async () => (await import('@/ui/dialogs/LumbrelModal')).LumbrelModal),
  MyTeamCard: lazyView(async () => (await import('./CreateTeam/myTeams/card/MyTeamCard')).MyTeamCard),
  MyTeamPreviewHeader: lazyView(
    async () => (await import('./CreateTeam/preview/headers/MyTeamPreviewHeader')).MyTeamPreviewHeader,
  ),
  PanDetailsModalContent: lazyView(
    async () => (await import('@/appModals/pan/PanDetailsModalContent')).PanDetailsModalContent,
  ),
  PrivateContestForm: lazyView(
    async () => (await import('./PrivateContest/form/PrivateContestForm')).PrivateContestForm,
  ),
  PrivateJoinedContestCard: lazyView(
    async () => (await import('./Contests/privateContest/PrivateJoinedContestCard')).PrivateJoinedContestCard,
  ),
  PrivateLeaderboardContestDetail: lazyView(
    async () =>
      (await import('./Contests/privateContest/PrivateLeaderboardContestDetail'))
        .PrivateLeaderboardContestDetail,
  ),
  PromoVipContestDetailCard: lazyView(
    async () => (await import('./Contests/twists/vip/PromoVipContestDetailCard')).PromoVipContestDetailCard,
  ),
  RoleTabItem: lazyView(async () => (await import('./CreateTeam/chooseTeam/RoleTabItem')).RoleTabItem),
  ScreenError: lazyView(async () => (await import('@/ui/common/ScreenError')).ScreenError),
  SquadList: lazyView(async () => (await import('./CreateTeam/preview/field/SquadList')).SquadList),
  SuperMegaContestCard: lazyView(
    async () => (await import('./Contests/twists/superMega/SuperMegaContestCard')).SuperMegaContestCard,
  ),
  TeamCreationHeader: lazyView(
    async () => (await import('./CreateTeam/preview/headers/TeamCreationHeader')).TeamCreationHeader,
  ),
  UltimateTeamHeader: lazyView(
    async () => (await import('./CreateTeam/preview/headers/PointsHeader')).UltimateTeamHeader,
  ),
  VipNormalContestCard: lazyView(
    async () => (await import('./Contests/twists/vip/VipNormalContestCard')).VipNormalContestCard,
  ),
} satisfies { [Name in SharedComponent]?: ComponentType<never> };
