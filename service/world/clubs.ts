/*
 * Makes the clubs of three sports, each with its look and a squad of invented players. makeClubs
 * walks the fixed rows of a sport and has squadOf draw names and skills with dice made from the
 * seed and the club's id. Clubs of one sport share a set of names already given, so they are made
 * one after the other, and the names in a squad depend on the squads before it.
 */
import type { Sport } from '@/core/records/matches';
import { dice } from './dice';

export type Pattern =
  'bands' | 'stripes' | 'halves' | 'chevron' | 'diagonal' | 'quarters' | 'sunrise' | 'hoop';
export type Emblem =
  'star' | 'sun' | 'bolt' | 'leaf' | 'wave' | 'tower' | 'crown' | 'wing' | 'flame' | 'peak';
export type Look = { colours: [string, string, string]; pattern: Pattern; emblem: Emblem };
/**
 * The id is the sport times 100 plus the position in its rows, counted from 1: the third club of
 * sport 1 is 103.
 */
export type Club = { id: number; sport: Sport; name: string; short: string; look: Look; players: Player[] };
/**
 * The numbers don't overlap between sports: 1 to 4 belong to sport 1, 5 to 7 to sport 2 and 8 to
 * 11 to sport 3.
 */
export type Role = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11;
/**
 * The id is built from the club's: the first player of club 103 is 10301. Two digits are left for
 * the place in the squad, so a squad must stay below 100 players.
 */
export type Player = { id: number; clubId: number; name: string; short: string; role: Role; skill: number };

/**
 * The three colours stand in one string with single spaces between them, which makeClubs splits.
 */
type Row = [short: string, name: string, colours: string, pattern: Pattern, emblem: Emblem];

/**
 * The order matters: a row put in the middle would change the ids of the clubs after it, and with
 * them the ids of their players and the dice for their squads. New rows belong at the end.
 */
const rows: Record<Sport, Row[]> = {
  1: [
    ['ARV', 'Aravel Archers', '#0b3d91 #f7b500 #ffffff', 'chevron', 'star'],
    ['BHR', 'Bhorin Blazers', '#d7263d #1b1b3a #ffd166', 'diagonal', 'flame'],
    ['COR', 'Coralay Comets', '#00798c #f4f1de #ff6b35', 'bands', 'wave'],
    ['DUN', 'Dunmarrow Drums', '#5f0f40 #fb8b24 #ffffff', 'halves', 'sun'],
    ['ELV', 'Elvaron Eagles', '#1b998b #0d1b2a #f8f32b', 'sunrise', 'wing'],
    ['FIR', 'Firozan Forts', '#7b2d26 #f0c987 #ffffff', 'stripes', 'tower'],
    ['GAL', 'Galindra Giants', '#2d6a4f #d8f3dc #ffb703', 'quarters', 'leaf'],
    ['HIM', 'Himrak Hawks', '#3a86ff #ffffff #e63946', 'hoop', 'peak'],
    ['IRU', 'Iruvai Royals', '#6a4c93 #ffca3a #ffffff', 'bands', 'crown'],
    ['JOV', 'Joverin Jets', '#ef476f #073b4c #ffffff', 'chevron', 'bolt'],
  ],
  2: [
    ['KEL', 'Kelmar Kings', '#f77f00 #003049 #ffffff', 'halves', 'crown'],
    ['LUN', 'Lunavar Lions', '#9d0208 #ffba08 #ffffff', 'sunrise', 'flame'],
    ['MOR', 'Morvesi Mavericks', '#14213d #fca311 #ffffff', 'diagonal', 'bolt'],
    ['NAV', 'Navorin Nomads', '#386641 #f2e8cf #bc4749', 'stripes', 'leaf'],
    ['ORR', 'Orrindel Oaks', '#7f5539 #ede0d4 #2b9348', 'quarters', 'leaf'],
    ['PAL', 'Palvani Panthers', '#240046 #ff6d00 #ffffff', 'chevron', 'star'],
  ],
  3: [
    ['QUE', 'Quellorin City', '#c1121f #fdf0d5 #003049', 'stripes', 'tower'],
    ['RAV', 'Ravendar Rovers', '#111827 #fbbf24 #ffffff', 'halves', 'wing'],
    ['SOL', 'Solmarin United', '#ffb703 #023047 #fb8500', 'sunrise', 'sun'],
    ['TAL', 'Talverin Athletic', '#0077b6 #ffffff #90e0ef', 'hoop', 'wave'],
    ['UMB', 'Umbrevan Wanderers', '#4a4e69 #f2e9e4 #c9184a', 'diagonal', 'star'],
    ['VEX', 'Vexholt Town', '#008000 #ffffff #ffd60a', 'quarters', 'peak'],
    ['WYN', 'Wyndrell Albion', '#8338ec #ffffff #ffbe0b', 'bands', 'crown'],
    ['ZEP', 'Zephyr Harbour', '#06d6a0 #073b4c #ffffff', 'chevron', 'bolt'],
  ],
};

export const firstNames =
  'Arvo Belan Ceryn Daviro Eshan Farok Girin Hevan Ilaro Jarik Keshan Lorvin Mavik Nirel Orvan Pravo Quen Revik Samiro Tevan Udaro Varek Wilan Yashiro Zubin'.split(
    ' ',
  );
const lastNames =
  'Ashvarin Balmerin Corvadi Dastrel Elvadi Farrowin Gaventi Hollinder Imraki Joravel Kandrel Lomasi Merrakin Novarrin Ostrani Pellavi Quorren Rendashi Solvani Tarkesh Ulvarin Vardeli Westrali Yavorin Zandari'.split(
    ' ',
  );

/**
 * The counts for sport 1 add up to 16, and only that sport is ever enlarged. Rounding each role by
 * itself turns 2, 5, 3, 6 into 4, 9, 6, 11, which is 30 again.
 */
const USUAL_SQUAD = 16;
const LARGE_SQUAD = 30;

/** How many players of each role a squad holds. */
const squadRoles: Record<Sport, [Role, number][]> = {
  1: [
    [3, 2],
    [1, 5],
    [4, 3],
    [2, 6],
  ],
  2: [
    [5, 4],
    [6, 3],
    [7, 5],
  ],
  3: [
    [11, 2],
    [10, 6],
    [9, 6],
    [8, 4],
  ],
};

/** Any two clubs of a sport may meet, so no two of its players have one name; `taken` are the others'. */
function squadOf(seed: number, sport: Sport, clubId: number, isLarge: boolean, taken: Set<string>): Player[] {
  const { shuffled, roll } = dice(seed, 'squad', clubId);
  const firsts = shuffled(firstNames);
  const lasts = shuffled(lastNames);
  const roles = squadRoles[sport].flatMap(([role, count]) =>
    Array<Role>(isLarge ? Math.round((count * LARGE_SQUAD) / USUAL_SQUAD) : count).fill(role),
  );
  return roles.map((role, index) => {
    const first = firsts[index % firsts.length] as string;
    // There are 25 first names, so a large squad uses some twice. The extra step per pass starts
    // the search elsewhere: player 0 begins at surname 0, player 25 has the same first name but
    // begins at surname 1.
    const turn = (index + Math.floor(index / firsts.length)) % lasts.length;
    // Starts at `turn` and then runs through the whole list, so no surname is missed.
    const order = [...lasts.slice(turn), ...lasts];
    // Finds one as long as a first name occurs less than 26 times in a sport. Ten large squads use
    // it at most 20 times.
    const last = order.find((name) => !taken.has(`${first} ${name}`)) as string;
    taken.add(`${first} ${last}`);
    return {
      id: clubId * 100 + index + 1,
      clubId,
      name: `${first} ${last}`,
      short: `${first[0]}. ${last}`,
      role,
      skill: roll(),
    };
  });
}

/** Large squads are for measuring lists: cricket alone has them. */
export const makeClubs = (seed: number, hasLargeSquads = false): Club[] =>
  ([1, 2, 3] as const).flatMap((sport) => {
    // One set for each sport, so players of different sports may share a name.
    const names = new Set<string>();
    return rows[sport].map(([short, name, colours, pattern, emblem], index) => {
      const id = sport * 100 + index + 1;
      const look = { colours: colours.split(' ') as Look['colours'], pattern, emblem };
      return {
        id,
        sport,
        name,
        short,
        look,
        players: squadOf(seed, sport, id, hasLargeSquads && sport === 1, names),
      };
    });
  });
