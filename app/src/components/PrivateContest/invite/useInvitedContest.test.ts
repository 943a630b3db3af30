import { act, renderHook } from '@testing-library/react-native';
import { playApi } from '@/core/api/testing/playApi';
import { Events as EventNames } from '@/core/constants/Events';
import { Events } from '@/core/events';
import { joinedTeams, sampleContest } from '../../Contests/testing/sampleContest';
import { useInvitedContest } from './useInvitedContest';

test('friends are invited to the contest that was asked for, whatever other join is answered late', () => {
  const onJoined = jest.fn();
  const contest = sampleContest({ inviteCode: 'OWN' });
  const { result } = renderHook(() =>
    useInvitedContest({ matchId: 5, inviteCode: 'OWN', contest, onJoined }),
  );
  // Emitted inside `act`, so the state is settled before the next expectation.
  const join = (contestId: number, inviteCode: string) =>
    act(() => {
      const joined = sampleContest({ contestId, inviteCode, userJoinedTeams: joinedTeams(1) });
      Events.emit(EventNames.JOIN_PRIVATE_CONTEST_SUCCESS, joined);
    });
  join(8, 'OTHER');
  // `toBe` asks for the very same object: a join of contest 8 must not even replace it by an equal
  // copy.
  expect(result.current).toBe(contest);
  expect(onJoined).not.toHaveBeenCalled();
  join(contest.contestId, 'OWN');
  expect(result.current?.userJoinedTeams).toHaveLength(1);
  expect(onJoined).toHaveBeenCalledTimes(1);
});

// The user was shown 9 of 10 places taken. The refusal triggers a look-up, and its answer with 10
// of 10 has to replace the old record.
test('a contest that refuses the user is looked up again: it has filled up', async () => {
  const contest = sampleContest({ inviteCode: 'OWN', joinedTeamCount: 9, maxJoinees: 10 });
  const full = { ...contest, joinedTeamCount: 10 };
  playApi({ getInviteCodeDetails: async () => ({ match: {}, contest: full }) });
  const { result } = renderHook(() =>
    useInvitedContest({ matchId: 5, inviteCode: 'OWN', contest, onJoined: () => {} }),
  );
  await act(async () => Events.emit(EventNames.JOIN_PRIVATE_CONTEST_REFUSED));
  expect(result.current).toEqual(full);
});

test('the answer for a refused join may come after the next one, and takes no team away', async () => {
  const contest = sampleContest({ inviteCode: 'OWN' });
  // Replaced by the resolver of the promise once the look-up starts, which lets the test choose
  // when the reply comes.
  let answer: (reply: object) => void = () => {};
  playApi({ getInviteCodeDetails: () => new Promise((resolve) => (answer = resolve)) });
  const { result } = renderHook(() =>
    useInvitedContest({ matchId: 5, inviteCode: 'OWN', contest, onJoined: () => {} }),
  );
  const joined = { ...contest, userJoinedTeams: joinedTeams(1) };
  // The refusal starts a look-up that stays open, and the join succeeds meanwhile with one team.
  act(() => {
    Events.emit(EventNames.JOIN_PRIVATE_CONTEST_REFUSED);
    Events.emit(EventNames.JOIN_PRIVATE_CONTEST_SUCCESS, joined);
  });
  // The late reply knows of no team. Taken as it is, it would wipe out the join, so the team
  // already known must survive.
  await act(async () => answer({ match: {}, contest }));
  expect(result.current).toEqual(joined);
});
