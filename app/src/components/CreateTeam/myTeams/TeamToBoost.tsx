/*
 * Lets the user pick the joined team that a booster is applied to, and applies it at the price the
 * button shows. The teams come from the store's offer, or else from the joined entries merged with
 * the user's own list, which is fetched if it is empty. A press on the button first asks for the
 * contest's present price: the same price hands the chosen team to the callback in the params,
 * another one is shown and waits for a new press.
 */
import { useEffect, useState } from 'react';
import { showGenericError } from '@/core/actions/errorActions';
import { setMyTeamDetails } from '@/core/actions/teamActions';
import { isApiError } from '@/core/api/ApiError';
import { ApiWrapper } from '@/core/api/ApiWrapper';
import { LegacyEnums } from '@/core/constants/LegacyEnums';
import type { JoinedTeamEntry } from '@/core/records/contests';
import type { UserTeam } from '@/core/records/teams';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/hooks';
import { watchUser } from '@/core/store/watchUser';
import { Picture } from '@/ui/common/Picture';
import { useQuestion } from '@/ui/hooks/useQuestion';
import { TestIds } from '@/ui/testIds/TestIds';
import { CardText } from '@/ui/text/CardText';
import { colors } from '@/ui/theme/LegacyTheme';
import { showTopToast } from '@/ui/toast/showTopToast';
import { ReadingTime } from '@/ui/touch/ReadingTime';
import { FooterButton } from './FooterButton';
import type { MyTeamParams, ToBoost } from './myTeamParams';
import { TeamsPage } from './TeamsPage';
import type { TeamsPlace } from './teamsPlace';

/** The teams in the contest, with the captains that only the user's own list knows. */
export function teamsToBoost(
  joined: readonly JoinedTeamEntry[] | undefined,
  own: readonly UserTeam[],
): readonly UserTeam[] {
  // Without joined entries the user's own list is returned as it is.
  if (!joined?.length) return own;
  return joined.map(({ userTeamId, userTeamName, perkIds }) => {
    const team = own.find((each) => each.userTeamId === userTeamId);
    // The order of the spreads matters: empty leaders first, then what the own list knows, then
    // the joined entry's id, name and perks, which win. Joined team 7 with perks [3] keeps its
    // captain from the own list and gets perks [3]; team 8, missing there, has empty leaders,
    // which its card shows as dashes.
    return { captainName: [], viceCaptainName: [], ...team, userTeamId, userTeamName, perkIds };
  });
}

const Coins = ({ amount }: { amount: number }) => (
  <>
    <Picture source={require('@assets/images/booster/boosterCoin.svg')} style={{ width: 17, height: 17 }} />
    <CardText size={14} weight="bold" color={colors.textWhite}>
      {amount}
    </CardText>
  </>
);

/** The joined team that gets a booster; the last one without any unless the user says otherwise. */
export function TeamToBoost({ place, params }: { place: TeamsPlace; params: MyTeamParams & ToBoost }) {
  const { joinedTeams = [], perkInfo, applyBoosterToSelectedTeam } = params;
  const { matchId, contestId, match } = place;
  const offered = useAppSelector(({ myteams }) => myteams.selectTeams);
  const ownTeams = useAppSelector(({ team }) => team.myTeams[matchId]) ?? [];
  // Set once at mount. With teams 4 and 5 without perks and team 6 with some, team 5 is chosen.
  const [activeTeam, setActiveTeam] = useState(
    () => joinedTeams.findLast(({ perkIds }) => !perkIds)?.userTeamId ?? 0,
  );

  const teams = offered ?? teamsToBoost(joinedTeams, ownTeams);
  // Kept as state since the price can change while the screen is open; the params hold only the
  // one it was opened with.
  const [cost, setCost] = useState(perkInfo?.cost);
  const [reading] = useState(() => new ReadingTime());
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();

  // Whoever has joined through another match's offer has listed none of this match's teams.
  useEffect(() => {
    // Nothing is fetched where teams are offered or the own list has at least one.
    if (offered || ownTeams.length) return;
    const hasLeft = watchUser(getState);
    let isOpen = true;
    void ApiWrapper.Api.getMyTeams(matchId).then((reply) => {
      // A reply that comes after the screen has closed or the user has left is dropped, with its
      // error too: it must neither fill the store nor raise a toast.
      if (!isOpen || hasLeft()) return;
      if (!isApiError(reply)) dispatch(setMyTeamDetails(matchId, reply.userTeams));
      else dispatch(showGenericError(reply.ErrorMessage, LegacyEnums.ERROR_TYPE.TOAST));
    });
    return () => {
      isOpen = false;
    };
  }, []);

  // A team that has a booster can't show that it is chosen: it must not be paid for unseen.
  const changeTeam = (teamId: number) => {
    const team = teams.find(({ userTeamId }) => userTeamId === teamId);
    if (!team?.perkIds?.length) setActiveTeam(teamId);
  };
  const apply = () => {
    // A perk id that is missing, zero or not a number becomes -1: '12' gives 12, while undefined
    // gives NaN and so -1.
    const perkId = Number(params.perkId) || -1;
    // The cost from the state is spread in last, so what is handed over has the price last shown
    // and not the one from the params.
    applyBoosterToSelectedTeam(activeTeam, perkId, {
      perk: perkId,
      matchData: match,
      contestId,
      teamId: activeTeam,
      perkInfo: { ...perkInfo, cost },
    });
  };
  // The screen may have been open for long: nobody pays another price than the button says.
  const comparePrice = useQuestion(
    () => ApiWrapper.Api.getContestDetails(matchId, params.contestId),
    (contest) => {
      // When the price can't be looked up, the error is shown and nothing is applied.
      if (isApiError(contest)) return void dispatch(showGenericError(contest.ErrorMessage));
      const now = contest.perks?.find(({ id }) => id === params.perkId)?.cost;
      // A perk that the reply gives no price for counts as unchanged. If the button says 50 and
      // the reply 60, this press applies nothing: the button turns to 60 and a toast says so. The
      // next press that is taken asks again and applies if it is still 60.
      if (now === undefined || now === cost) return apply();
      setCost(now);
      // Begun at the moment the price changes; the button asks takesPress before each comparison,
      // so a press it turns down never gets as far as the new price.
      reading.begin();
      showTopToast({ text: `This booster costs ${now} Bonus Cash now`, icon: 'warning' });
    },
  );

  // The amount is drawn as a child after the text, so the label has to say it as well: "Apply for
  // 50". With a cost of 0 or none, both are just "Apply" and there are no coins.
  return (
    <TeamsPage
      place={place}
      teams={teams}
      choice={{ isChosen: (teamId) => teamId === activeTeam, changeTeam }}
      buttons={
        <FooterButton
          id={TestIds.LoyaltyPoints.applyCta}
          label={cost ? `Apply for ${cost}` : 'Apply'}
          text={cost ? 'Apply for' : 'Apply'}
          onPress={() => reading.takesPress() && void comparePrice()}
        >
          {cost ? <Coins amount={cost} /> : null}
        </FooterButton>
      }
    />
  );
}
