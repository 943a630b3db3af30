/**
 * What the core calls but does not own. The shell fills these in when it starts;
 * until then tracking does nothing and no journey is running.
 */
export type JourneyInitiation = { initiation_point?: string; journeyId?: string };

type Ports = {
  track: (group: string, event: string, params?: unknown) => void;
  journeyDetails: (journey: string) => JourneyInitiation;
};

const idle: Ports = { track: () => {}, journeyDetails: () => ({}) };
let current: Ports = idle;

export function connectPorts(ports: Ports): () => void {
  current = ports;
  return () => {
    current = idle;
  };
}

export const track: Ports['track'] = (group, event, params) => current.track(group, event, params);
export const journeyDetails: Ports['journeyDetails'] = (journey) => current.journeyDetails(journey);
