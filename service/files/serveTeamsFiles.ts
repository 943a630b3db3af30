/*
 * Serves the teams of a contest as a zipped table, made when it is first asked for, and a 404
 * while there is no such contest or file.
 */
import type { FastifyInstance } from 'fastify';
import { hasTeamsFile, teamsTable } from '../world/teamsFile';
import type { World } from '../world/World';
import { zip } from './zip';

/** The locked teams of each contest, to download once the match has begun. */
export function serveTeamsFiles(app: FastifyInstance, world: World) {
  let latest: { contestId: number; file: Promise<Buffer> } | undefined;

  app.get<{ Params: { contestId: string } }>('/files/:contestId/teams.zip', async (request, reply) => {
    const contest = world.contest(Number(request.params.contestId));
    if (!contest || !hasTeamsFile(contest, world.now())) return reply.code(404).send();
    if (latest?.contestId !== contest.id) {
      // The promise is kept rather than its result, so requests that come while the archive is
      // being made share it. Just one is held: asking for contests 5, 6, 5 makes three.
      latest = { contestId: contest.id, file: zip('teams.csv', teamsTable(world, contest)) };
    }
    const file = await latest.file;
    return reply.type('application/zip').header('content-length', file.length).send(file);
  });
}
