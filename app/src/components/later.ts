/**
 * Every screen and dialog that isn't there at the start. A browser loads them as one file: with a file for each, what
 * any two of them share would have to be loaded before the lobby.
 */
export { AddCashModal } from '@/appModals/addCash/AddCashModal';
export { ProductDrivenOverlay } from '@/appModals/boosters/ProductDrivenOverlay';
export { CarromGameLoader } from '@/appModals/carrom/CarromGameLoader';
export { CoinsIntroOverlay } from '@/appModals/coins/CoinsIntroOverlay';
export { OtpModal } from '@/appModals/otp/OtpModal';
export { HtmlModal } from '@/appModals/pages/HtmlModal';
export { RootModal } from '@/appModals/pages/RootModal';
export { VideoModal } from '@/appModals/pages/VideoModal';
export { WebViewDialog } from '@/appModals/pages/WebViewDialog';
export { PanDetailsModalContent } from '@/appModals/pan/PanDetailsModalContent';
export { PlayerInfo } from '@/appModals/points/PlayerInfo';
export { PokerAlertModal } from '@/appModals/poker/PokerAlertModal';
export { BTESuperMegaPrizeStructure } from '@/appModals/prizes/BTESuperMegaPrizeStructure';
export { NormalPrizeStructure } from '@/appModals/prizes/NormalPrizeStructure';
export { PrizeStructureModal } from '@/appModals/prizes/PrizeStructureModal';
export { VipBTEPrizeStructure } from '@/appModals/prizes/VipBTEPrizeStructure';
export { VipNormalPrizeStructure } from '@/appModals/prizes/VipNormalPrizeStructure';
export { PromoCashModal } from '@/appModals/promoCash/PromoCashModal';
export { RatingOverlay } from '@/appModals/rating/RatingOverlay';
export { NonVip } from '@/appModals/vipGates/NonVip';
export { VipExclusiveContest } from '@/appModals/vipGates/VipExclusiveContest';
export { CarromLobby } from '@/carrom/lobby/CarromLobby';
export { ContestDetailsScreen } from '@/components/ContestDetail/ContestDetailsScreen';
export { BTEContestDetailCard } from '@/components/ContestDetail/card/BTEContestDetailCard';
export { BTEVipContestDetailCard } from '@/components/ContestDetail/card/BTEVipContestDetailCard';
export { BTSContestDetailCard } from '@/components/ContestDetail/card/BTSContestDetailCard';
export { ContestDetailCard } from '@/components/ContestDetail/card/ContestDetailCard';
export { PromoVipContestDetailCard } from '@/components/ContestDetail/card/PromoVipContestDetailCard';
export { LeaderboardScreenV2 } from '@/components/ContestDetail/newer/LeaderboardScreenV2';
export { BTELeaderboardContestDetail } from '@/components/ContestDetail/result/BTELeaderboardContestDetail';
export { BTSLeaderboardContestDetail } from '@/components/ContestDetail/result/BTSLeaderboardContestDetail';
export { PrivateLeaderboardContestDetail } from '@/components/ContestDetail/result/PrivateLeaderboardContestDetail';
export { BTSLeaderboardTable } from '@/components/ContestDetail/score/BTSLeaderboardTable';
export { ContestListLoadingScreen } from '@/components/Contests/flatList/ContestListLoadingScreen';
export {
  ContestsScreen,
  ContestsScreenOldListViewNewTiles,
} from '@/components/Contests/flatList/ContestsScreen';
export { BTEContestCard } from '@/components/Contests/olderCards/expert/BTEContestCard';
export { BTEPrizeStructureModal } from '@/components/Contests/olderCards/expert/BTEPrizeStructureModal';
export { BTESuperMegaContestCard } from '@/components/Contests/olderCards/expert/BTESuperMegaContestCard';
export { ContestCard } from '@/components/Contests/olderCards/ordinary/ContestCard';
export { BTSPrizeStructureModal } from '@/components/Contests/olderCards/score/BTSPrizeStructureModal';
export { SuperMegaContestCard } from '@/components/Contests/olderCards/superMega/SuperMegaContestCard';
export { BTEVipExclusiveSpecialCard } from '@/components/Contests/olderCards/vip/BTEVipExclusiveSpecialCard';
export { VipNormalContestCard } from '@/components/Contests/olderCards/vip/VipNormalContestCard';
export { ContestListViewV2Screen } from '@/components/Contests/sectionedLobby/ContestListViewV2Screen';
export { ContestSectionViewScreen } from '@/components/Contests/sectionedLobby/ContestSectionViewScreen';
export { MyJoinedContestsV2Screen } from '@/components/Contests/sectionedLobby/MyJoinedContestsV2Screen';
export { ContestList } from '@/components/Contests/table/ContestList';
export { ChooseCaptainScreen } from '@/components/CreateTeam/captain/ChooseCaptainScreen';
export { ChooseTeamScreen } from '@/components/CreateTeam/chooseTeam/ChooseTeamScreen';
export { ChooseTeamTable } from '@/components/CreateTeam/chooseTeam/ChooseTeamTable';
export { RoleTabItem } from '@/components/CreateTeam/chooseTeam/RoleTabItem';
export { ChooseTeamLoadingScreen } from '@/components/CreateTeam/loading/ChooseTeamLoadingScreen';
export { MyTeamCard } from '@/components/CreateTeam/myTeams/card/MyTeamCard';
export { MyTeamScreen } from '@/components/CreateTeam/myTeams/MyTeamScreen';
export { CreateTeamScreen } from '@/components/CreateTeam/picking/CreateTeamScreen';
export { PlayerProfile } from '@/components/CreateTeam/playerProfile/PlayerProfile';
export { SquadList } from '@/components/CreateTeam/preview/field/SquadList';
export { LeaderboardTeamHeader } from '@/components/CreateTeam/preview/headers/LeaderboardTeamHeader';
export { MyTeamPreviewHeader } from '@/components/CreateTeam/preview/headers/MyTeamPreviewHeader';
export {
  LiveMatchTeamHeader,
  UltimateTeamHeader,
} from '@/components/CreateTeam/preview/headers/PointsHeader';
export { TeamCreationHeader } from '@/components/CreateTeam/preview/headers/TeamCreationHeader';
export { TeamPreviewScreen } from '@/components/CreateTeam/preview/TeamPreviewScreen';
export { ChooseSubstitutesScreen } from '@/components/CreateTeam/substitutes/ChooseSubstitutesScreen';
export { SubstituteInfoScreen } from '@/components/CreateTeam/substitutes/SubstituteInfoScreen';
export { BundleWindow } from '@/components/JoinContest/bundle/BundleWindow';
export { JoinConfirmOptionsModalBody } from '@/components/JoinContest/dialog/JoinConfirmOptionsModalBody';
export { JoinDialog } from '@/components/JoinContest/dialog/JoinDialog';
export { DownloaderScreen } from '@/components/Leaderboard/download/DownloaderScreen';
export { DownloadTeam } from '@/components/Leaderboard/download/DownloadTeam';
export { BTELeaderboardTable } from '@/components/Leaderboard/expert/BTELeaderboardTable';
export { LeaderboardScreen } from '@/components/Leaderboard/screen/LeaderboardScreen';
export { LeaderboardTable } from '@/components/Leaderboard/table/LeaderboardTable';
export { BTEJoinedContestCard } from '@/components/MyJoinedContests/cards/BTEJoinedContestCard';
export { BTSJoinedContestCard } from '@/components/MyJoinedContests/cards/BTSJoinedContestCard';
export { JoinedContestCard } from '@/components/MyJoinedContests/cards/JoinedContestCard';
export { PrivateJoinedContestCard } from '@/components/MyJoinedContests/cards/PrivateJoinedContestCard';
export { MyJoinedContestsLoadingScreen } from '@/components/MyJoinedContests/MyJoinedContestsLoadingScreen';
export {
  MyContestsScreenOldViewNewTiles,
  MyJoinedContestsScreen,
} from '@/components/MyJoinedContests/MyJoinedContestsScreen';
export { PrivateContestForm } from '@/components/PrivateContest/form/PrivateContestForm';
export { InviteFriendsScreen } from '@/components/PrivateContest/invite/InviteFriendsScreen';
export { InviteCodeScreen } from '@/components/PrivateContest/inviteCode/InviteCodeScreen';
export { PrivateContestScreen } from '@/components/PrivateContest/PrivateContestScreen';
export { PrivateContestTransactions } from '@/components/PrivateContest/transactions/PrivateContestTransactions';
export { FullScoreBoard } from '@/components/Scores/fullScoreboard/FullScoreBoard';
export { CompletedPlayerStats } from '@/components/Scores/playerStats/CompletedPlayerStats';
export { FormulaInfo } from '@/components/SeriesLeaderboards/breakup/FormulaInfo';
export { LBScoreBreakupScreen } from '@/components/SeriesLeaderboards/breakup/LBScoreBreakupScreen';
export { MatchPointsInfo } from '@/components/SeriesLeaderboards/breakup/MatchPointsInfo';
export { LBCardsModal } from '@/components/SeriesLeaderboards/cards/LBCardsModal';
export { BTEHowToPlayScreen } from '@/components/SeriesLeaderboards/howToPlay/BTEHowToPlayScreen';
export { LBHowToPlayScreen } from '@/components/SeriesLeaderboards/howToPlay/LBHowToPlayScreen';
export { LeaderboardPageScreen } from '@/components/SeriesLeaderboards/LeaderboardPageScreen';
export { LBMatchesPage } from '@/components/SeriesLeaderboards/matches/LBMatchesPage';
export { SeriesLeaderboardDetailScreen } from '@/components/SeriesLeaderboards/series/SeriesLeaderboardDetailScreen';
export { SeriesLeaderboardScreen } from '@/components/SeriesLeaderboards/series/SeriesLeaderboardScreen';
export { Challenger } from '@/modules/challenger/screen/Challenger';
export { ChallengerCongratsModal } from '@/modules/challenger/won/ChallengerCongratsModal';
export { ScreenError } from '@/ui/common/ScreenError';
export { LumbrelConfirmModal } from '@/ui/dialogs/LumbrelConfirmModal';
export { LumbrelModal } from '@/ui/dialogs/LumbrelModal';
export { UIModal } from '@/ui/dialogs/UIModal';
export { OtaUpdateModal } from '@/ui/ota/OtaUpdateModal';
export { UpdatePage } from '@/ui/ota/UpdatePage';
export { EmbeddedWebView } from '@/ui/web/EmbeddedWebView';
export { startAddCash } from '@/wallet/addCash/startAddCash';
export { BonusCashHistory } from '@/wallet/bonusCash/history/BonusCashHistory';
export { BonusCashPage } from '@/wallet/bonusCash/page/BonusCashPage';
export { BonusRelease } from '@/wallet/header/BonusRelease';
export { PromoCashExpiry } from '@/wallet/myWallet/PromoCashExpiry';
export { VipContactUsScreen } from '@/wallet/vip/VipContactUsScreen';
export { VipLanding } from '@/wallet/vip/VipLanding';
export { PexoContainer } from '@/web/container/PexoContainer';
export { ReferTab } from '@/web/container/ReferTab';
export { MoreMenuScreen } from '@/web/more/MoreMenuScreen';
export { ExpertAdviceWebView } from '@/web/pages/ExpertAdviceWebView';
export { MoreMenuWebView } from '@/web/pages/MoreMenuWebView';
export { PromotionsWebView } from '@/web/pages/PromotionsWebView';
export { MoreMenuTicketsView } from '@/web/pages/tickets/MoreMenuTicketsView';
export { VideoLibraryWebView } from '@/web/pages/VideoLibraryWebView';
