import type { ComponentType } from 'react';
import { laterView } from '@/components/laterView';
import { lazyView } from '@/core/helpers/lazyView';

/**
 * What others may ask for by name. Nothing in the client does: it imports each from its own file. A contest's card or
 * leaderboard needs a `ContestPlaceProvider` around it, `ChooseTeamTable` a `TeamPickingProvider`; `ContestList` brings
 * its own place.
 */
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

/** Each is loaded when it is first drawn. */
export const ComponentsIndex = {
  AddCashBtn: lazyView(async () => (await import('@/wallet/header/AddCashBtn')).AddCashBtn),
  BTEContestCard: laterView('BTEContestCard'),
  BTEContestDetailCard: laterView('BTEContestDetailCard'),
  BTEJoinedContestCard: laterView('BTEJoinedContestCard'),
  BTELeaderboardContestDetail: laterView('BTELeaderboardContestDetail'),
  BTELeaderboardTable: laterView('BTELeaderboardTable'),
  BTEPrizeStructureModal: laterView('BTEPrizeStructureModal'),
  BTESuperMegaContestCard: laterView('BTESuperMegaContestCard'),
  BTEVipContestDetailCard: laterView('BTEVipContestDetailCard'),
  BTEVipExclusiveSpecialCard: laterView('BTEVipExclusiveSpecialCard'),
  BTSContestDetailCard: laterView('BTSContestDetailCard'),
  BTSJoinedContestCard: laterView('BTSJoinedContestCard'),
  BTSLeaderboardContestDetail: laterView('BTSLeaderboardContestDetail'),
  BTSLeaderboardTable: laterView('BTSLeaderboardTable'),
  BTSPrizeStructureModal: laterView('BTSPrizeStructureModal'),
  BonusRelease: laterView('BonusRelease'),
  ChooseTeamTable: laterView('ChooseTeamTable'),
  ContestCard: laterView('ContestCard'),
  ContestDetailCard: laterView('ContestDetailCard'),
  ContestList: laterView('ContestList'),
  FixtureCard: lazyView(async () => (await import('./Lobby/matchTile/FixtureCard')).FixtureCard),
  JoinConfirmOptionsModalBody: laterView('JoinConfirmOptionsModalBody'),
  JoinedContestCard: laterView('JoinedContestCard'),
  LeaderboardTable: laterView('LeaderboardTable'),
  LeaderboardTeamHeader: laterView('LeaderboardTeamHeader'),
  LiveMatchTeamHeader: laterView('LiveMatchTeamHeader'),
  LumbrelModal: laterView('LumbrelModal'),
  MyTeamCard: laterView('MyTeamCard'),
  MyTeamPreviewHeader: laterView('MyTeamPreviewHeader'),
  PanDetailsModalContent: laterView('PanDetailsModalContent'),
  PrivateContestForm: laterView('PrivateContestForm'),
  PrivateJoinedContestCard: laterView('PrivateJoinedContestCard'),
  PrivateLeaderboardContestDetail: laterView('PrivateLeaderboardContestDetail'),
  PromoVipContestDetailCard: laterView('PromoVipContestDetailCard'),
  RoleTabItem: laterView('RoleTabItem'),
  ScreenError: laterView('ScreenError'),
  SquadList: laterView('SquadList'),
  SuperMegaContestCard: laterView('SuperMegaContestCard'),
  TeamCreationHeader: laterView('TeamCreationHeader'),
  UltimateTeamHeader: laterView('UltimateTeamHeader'),
  VipNormalContestCard: laterView('VipNormalContestCard'),
} satisfies { [Name in SharedComponent]?: ComponentType<never> };
