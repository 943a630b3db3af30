import { Bonanza } from './groups/Bonanza';
import { BonusCash } from './groups/BonusCash';
import { BTExpert } from './groups/BTExpert';
import { Carrom } from './groups/Carrom';
import { CHALLENGER } from './groups/CHALLENGER';
import { ChooseSubstitute } from './groups/ChooseSubstitute';
import { ContactUsVip } from './groups/ContactUsVip';
import { ContestFilterOverlay } from './groups/ContestFilterOverlay';
import { Contests } from './groups/Contests';
import { ContestsV2 } from './groups/ContestsV2';
import { CreateTeam } from './groups/CreateTeam';
import { DownloadTeams } from './groups/DownloadTeams';
import { EdsZone } from './groups/EdsZone';
import { JoinConfirmationModal } from './groups/JoinConfirmationModal';
import { JoinedContests } from './groups/JoinedContests';
import { Leaderboard } from './groups/Leaderboard';
import { LoyaltyPoints } from './groups/LoyaltyPoints';
import { MatchCenter } from './groups/MatchCenter';
import { MatchSummary } from './groups/MatchSummary';
import { Modal } from './groups/Modal';
import { MyTeam } from './groups/MyTeam';
import { OTA } from './groups/OTA';
import { PanDetails } from './groups/PanDetails';
import { PlayerScoreInfo } from './groups/PlayerScoreInfo';
import { Poker } from './groups/Poker';
import { PokerAlert } from './groups/PokerAlert';
import { PrivateContest } from './groups/PrivateContest';
import { PromoCashExpiry } from './groups/PromoCashExpiry';
import { Quiz } from './groups/Quiz';
import { ScoreBoard } from './groups/ScoreBoard';
import { SuperMega } from './groups/SuperMega';
import { TeamPreview } from './groups/TeamPreview';
import { TicketStore } from './groups/TicketStore';
import { VipExclusive } from './groups/VipExclusive';
import { setTestId } from './setTestId';

/** The ids that automation outside the app finds elements by. */
export const TestIds = {
  setTestId,
  Contests,
  ContestsV2,
  CreateTeam,
  Leaderboard,
  MatchCenter,
  Modal,
  EdsZone,
  ScoreBoard,
  TicketStore,
  BTExpert,
  TeamPreview,
  JoinConfirmationModal,
  SuperMega,
  PrivateContest,
  PanDetails,
  MyTeam,
  PlayerScoreInfo,
  MatchSummary,
  ChooseSubstitute,
  Carrom,
  Bonanza,
  LoyaltyPoints,
  JoinedContests,
  ContactUsVip,
  BonusCash,
  DownloadTeams,
  ContestFilterOverlay,
  Poker,
  PromoCashExpiry,
  PokerAlert,
  OTA,
  Quiz,
  CHALLENGER,
  VipExclusive,
};

export { setTestIdPlatform } from './TestIdHelper';
