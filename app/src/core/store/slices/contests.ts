import { createReducer } from '@reduxjs/toolkit';
import { ActionTypes } from '@/core/actions/ActionTypes';
import type {
  getContestsSuccess,
  getContestsSuccessV2,
  setReferrerSource,
  updateContestDetailInList,
  updateJoinCountsInBatch,
  updateTabState,
  updateUltimateTeam,
  updateUserTeams,
} from '@/core/actions/contestActions';
import type { updateMyJoinedContestInContestList } from '@/core/actions/joinedContestActions';
import type { UltimateTeam, UserTeam } from '@/core/records/teams';
import type { CaseAction } from '../caseAction';
import { type ContestList, mergePage, moveToOpenContests, replaceContest } from '../contestLists';
import { stored } from '../stored';

export type ContestsState = {
  /** Of the match whose contest screens are open, or were last. */
  list: ContestList;
  userTeams: UserTeam[];
  loading: boolean;
  error?: string | null;
  rulesDisclaimer?: string | null;
  ultimateTeam: Pick<UltimateTeam, 'matchId' | 'totalPoints' | 'players'>;
  /** Tab of the private-contest screens. */
  tabType: number;
  /** Source of the link that opened the contest screens. */
  referrerSource: number | null;
};

export const initialContestsState: ContestsState = {
  list: {},
  userTeams: [],
  loading: false,
  ultimateTeam: { matchId: 1, totalPoints: 0, players: [] },
  tabType: 1,
  referrerSource: null,
};

function takeReply(state: ContestsState, list: ContestList, reply: ContestList) {
  state.loading = false;
  state.error = null;
  state.userTeams = reply.userTeams ?? [];
  state.rulesDisclaimer = reply.rulesDisclaimer || null;
  state.list = list;
}

export const contestsReducer = createReducer(initialContestsState, (builder) => {
  builder
    .addCase(ActionTypes.GET_CONTESTS_STARTED, (state) => {
      state.loading = true;
      state.list = {};
      state.userTeams = [];
    })
    .addCase(
      ActionTypes.GET_CONTESTS_SUCCESS,
      (state, { payload }: ReturnType<typeof getContestsSuccess>) => {
        takeReply(state, payload, payload);
      },
    )
    .addCase(
      ActionTypes.GET_CONTESTS_SUCCESSV2,
      (state, { payload }: ReturnType<typeof getContestsSuccessV2>) => {
        takeReply(state, mergePage(stored(state).list, payload), payload);
      },
    )
    .addCase(ActionTypes.GET_CONTESTS_ERROR, (state, { payload }: CaseAction<{ error: string }>) => {
      state.loading = false;
      state.userTeams = [];
      state.error = payload.error;
    })
    .addCase(
      ActionTypes.GET_ULTIMATE_TEAM_SCORE_SUCCESS,
      (state, { payload: { matchId, totalPoints, players } }: ReturnType<typeof updateUltimateTeam>) => {
        state.ultimateTeam = { matchId, totalPoints, players };
      },
    )
    .addCase(
      ActionTypes.UPDATE_JOIN_COUNT_BATCH,
      (state, { payload }: ReturnType<typeof updateJoinCountsInBatch>) => {
        state.list = moveToOpenContests(stored(state).list, payload);
      },
    )
    .addCase(
      ActionTypes.UPDATE_CONTEST_DETAIL_IN_LIST,
      (state, { payload }: ReturnType<typeof updateContestDetailInList>) => {
        state.list = replaceContest(stored(state).list, payload);
      },
    )
    .addCase(
      ActionTypes.UPDATE_MY_JOINED_CONTEST_COUNT,
      (state, { payload }: ReturnType<typeof updateMyJoinedContestInContestList>) => {
        const { list } = stored(state);
        const { matchId, joinedContests, hostedContests } = payload;
        if (joinedContests && matchId === list.matchId) {
          state.list = { ...list, joinedContests, hostedContests };
        }
      },
    )
    .addCase(ActionTypes.UPDATE_USER_TEAMS, (state, { payload }: ReturnType<typeof updateUserTeams>) => {
      state.list = { ...stored(state).list, userTeams: payload.userTeams };
    })
    .addCase(ActionTypes.SET_REFERRER_SOURCE, (state, { payload }: ReturnType<typeof setReferrerSource>) => {
      state.referrerSource = payload.referrerSource;
    })
    .addCase(
      ActionTypes.PRIVATE_CONTEST_TAB_STATE,
      (state, { payload }: ReturnType<typeof updateTabState>) => {
        state.tabType = payload.tabType;
      },
    )
    .addCase(ActionTypes.RESET_CONTESTS, () => initialContestsState)
    .addCase(ActionTypes.RESET_STORE, () => initialContestsState);
});
