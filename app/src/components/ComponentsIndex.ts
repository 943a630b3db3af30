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
  BTEContestCard: lazyView(async () => (await import('@/components/later')).BTEContestCard),
  BTEContestDetailCard: lazyView(async () => (await import('@/components/later')).BTEContestDetailCard),
  BTEJoinedContestCard: lazyView(async () => (await import('@/components/later')).BTEJoinedContestCard),
  BTELeaderboardContestDetail: lazyView(
    async () => (await import('@/components/later')).BTELeaderboardContestDetail,
  ),
  BTELeaderboardTable: lazyView(async () => (await import('@/components/later')).BTELeaderboardTable),
  BTEPrizeStructureModal: lazyView(async () => (await import('@/components/later')).BTEPrizeStructureModal),
  BTESuperMegaContestCard: lazyView(async () => (await import('@/components/later')).BTESuperMegaContestCard),
  BTEVipContestDetailCard: lazyView(async () => (await import('@/components/later')).BTEVipContestDetailCard),
  BTEVipExclusiveSpecialCard: lazyView(
    async () => (await import('@/components/later')).BTEVipExclusiveSpecialCard,
  ),
  BTSContestDetailCard: lazyView(async () => (await import('@/components/later')).BTSContestDetailCard),
  BTSJoinedContestCard: lazyView(async () => (await import('@/components/later')).BTSJoinedContestCard),
  BTSLeaderboardContestDetail: lazyView(
    async () => (await import('@/components/later')).BTSLeaderboardContestDetail,
  ),
  BTSLeaderboardTable: lazyView(async () => (await import('@/components/later')).BTSLeaderboardTable),
  BTSPrizeStructureModal: lazyView(async () => (await import('@/components/later')).BTSPrizeStructureModal),
  BonusRelease: lazyView(async () => (await import('@/components/later')).BonusRelease),
  ChooseTeamTable: lazyView(async () => (await import('@/components/later')).ChooseTeamTable),
  ContestCard: lazyView(async () => (await import('@/components/later')).ContestCard),
  ContestDetailCard: lazyView(async () => (await import('@/components/later')).ContestDetailCard),
  ContestList: lazyView(async () => (await import('@/components/later')).ContestList),
  FixtureCard: lazyView(async () => (await import('./Lobby/matchTile/FixtureCard')).FixtureCard),
  JoinConfirmOptionsModalBody: lazyView(
    async () => (await import('@/components/later')).JoinConfirmOptionsModalBody,
  ),
  JoinedContestCard: lazyView(async () => (await import('@/components/later')).JoinedContestCard),
  LeaderboardTable: lazyView(async () => (await import('@/components/later')).LeaderboardTable),
  LeaderboardTeamHeader: lazyView(async () => (await import('@/components/later')).LeaderboardTeamHeader),
  LiveMatchTeamHeader: lazyView(async () => (await import('@/components/later')).LiveMatchTeamHeader),
  LumbrelModal: lazyView(async () => (await import('@/components/later')).LumbrelModal),
  MyTeamCard: lazyView(async () => (await import('@/components/later')).MyTeamCard),
  MyTeamPreviewHeader: lazyView(async () => (await import('@/components/later')).MyTeamPreviewHeader),
  PanDetailsModalContent: lazyView(async () => (await import('@/components/later')).PanDetailsModalContent),
  PrivateContestForm: lazyView(async () => (await import('@/components/later')).PrivateContestForm),
  PrivateJoinedContestCard: lazyView(
    async () => (await import('@/components/later')).PrivateJoinedContestCard,
  ),
  PrivateLeaderboardContestDetail: lazyView(
    async () => (await import('@/components/later')).PrivateLeaderboardContestDetail,
  ),
  PromoVipContestDetailCard: lazyView(
    async () => (await import('@/components/later')).PromoVipContestDetailCard,
  ),
  RoleTabItem: lazyView(async () => (await import('@/components/later')).RoleTabItem),
  ScreenError: lazyView(async () => (await import('@/components/later')).ScreenError),
  SquadList: lazyView(async () => (await import('@/components/later')).SquadList),
  SuperMegaContestCard: lazyView(async () => (await import('@/components/later')).SuperMegaContestCard),
  TeamCreationHeader: lazyView(async () => (await import('@/components/later')).TeamCreationHeader),
  UltimateTeamHeader: lazyView(async () => (await import('@/components/later')).UltimateTeamHeader),
  VipNormalContestCard: lazyView(async () => (await import('@/components/later')).VipNormalContestCard),
} satisfies { [Name in SharedComponent]?: ComponentType<never> };
