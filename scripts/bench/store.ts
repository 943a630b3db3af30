/*
 * Times how the app's store takes pushed join counts and live scores, without a screen. Each kind
 * fills a new store with a list of the wanted size and hands back a way to push and a way to read
 * the records, so the same timing serves both. The times are judged by the ratio between a longer
 * and a shorter list, not by themselves. A separate count shows how many records a single push
 * replaces.
 */
import { getContestsSuccess, updateJoinCountsInBatch } from '@/core/actions/contestActions';
import {
  getListSuccess,
  updateLiveMatchesListScore,
  updateLiveMatchScore,
} from '@/core/actions/matchListActions';
import type { ContestListResponse, ContestRecord } from '@/core/records/contests';
import type { MatchRecord } from '@/core/records/matches';
import { createAppStore } from '@/core/store/appStore';
import { type Figure, median, report } from './figure';

const PUSHES = 10_000;
const RUNS = 5;
const MANY = 1000;
const MOST = 10_000;
const GROWTH = 10;
const FEW = 10;
const AIM = 3;
const MATCH = 1;

function joinCounts(size: number) {
  const contests = Array.from(
    { length: size },
    (_, id) => ({ contestId: id, contestTemplateId: id, joinedTeamCount: 0 }) as ContestRecord,
  );
  const store = createAppStore();
  const list = { matchId: MATCH, contests } as ContestListResponse;
  store.dispatch(getContestsSuccess(list));
  const push = (count: number) => {
    // Goes round the list: with ten contests, push 25 meets contest 5 and sets 26. The added one
    // makes even the first push a change, as the counts start at 0.
    const id = count % size;
    store.dispatch(
      updateJoinCountsInBatch(MATCH, [{ contestTemplateId: id, contestId: id, joined: count + 1 }]),
    );
  };
  return { push, records: () => store.getState().contests.list.contests ?? [] };
}

function scores(size: number) {
  const live = Array.from({ length: size }, (_, matchId) => ({ matchId }) as MatchRecord);
  const store = createAppStore();
  store.dispatch(getListSuccess({ 1: [], 2: live, 3: [] }, false));
  // Each score goes out as two actions, so 10,000 pushes make 20,000 dispatches.
  const push = (count: number) => {
    store.dispatch(updateLiveMatchScore(count % size, `${count}/3`));
    store.dispatch(updateLiveMatchesListScore(count % size, `${count}/3`, undefined));
  };
  return { push, records: () => store.getState().match.list.matches[2] };
}

type Subject = ReturnType<typeof joinCounts | typeof scores>;

/**
 * Each run gets a store of its own, made before the clock starts, so neither the filling nor the
 * scores of an earlier run count.
 */
function timeOf(make: () => Subject) {
  const times = Array.from({ length: RUNS }, () => {
    const { push } = make();
    const start = performance.now();
    for (let count = 0; count < PUSHES; count++) push(count);
    return performance.now() - start;
  });
  return median(times);
}

/**
 * Compares the records by identity before and after one push to the middle of the list. Copying
 * only the changed record gives 1, rebuilding the whole list gives 1000, and changing a record in
 * place gives 0, which fails too.
 */
function recordsTouched({ push, records }: Subject) {
  const before = records();
  push(MANY / 2);
  return records().filter((record, index) => record !== before[index]).length;
}

function figuresOf(name: string, make: (size: number) => Subject): Figure[] {
  const many = timeOf(() => make(MANY));
  // As many pushes as into the long list, so the ratio shows what length costs: 90 ms against 45
  // ms gives 2, within AIM.
  const few = timeOf(() => make(FEW));
  const touched = recordsTouched(make(MANY));
  return [
    {
      figure: `10,000 ${name} into a list of ${MANY}`,
      value: `${Math.round(many)} ms`,
      floor: `${Math.round(few)} ms (list of ${FEW})`,
      ratio: many / few,
      aim: `≤ ${AIM}`,
      isOk: many / few <= AIM,
    },
    { figure: '  Records that one push replaces', value: String(touched), aim: '1', isOk: touched === 1 },
  ];
}

/** One push may cost more in a longer list, but no more than the list is longer. */
function growth(): Figure {
  const [most, many] = [timeOf(() => joinCounts(MOST)), timeOf(() => joinCounts(MANY))];
  return {
    figure: `10,000 join counts into a list of ${MOST}`,
    value: `${Math.round(most)} ms`,
    floor: `${Math.round(many)} ms (list of ${MANY})`,
    ratio: most / many,
    aim: `≤ ${GROWTH}`,
    isOk: most / many <= GROWTH,
  };
}

report([...figuresOf('join counts', joinCounts), growth(), ...figuresOf('live scores', scores)]);
