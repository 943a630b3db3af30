import { type ApiError, apiError } from './ApiError';

const CALLED_OFF = 'CALLED_OFF';

/** What a request answers that was called off: it was never sent, and the user wants to hear nothing of it. */
export const isCalledOff = ({ errorCode }: ApiError) => errorCode === CALLED_OFF;

/**
 * The way out for a request that the user waits for, handed to the operation in place of its `geo`. The host may take
 * as long as it likes to ask where the user is: until the request leaves, "Cancel" calls it off, and it is never sent.
 */
export class Departure {
  private state: 'waiting' | 'left' | 'calledOff' = 'waiting';
  private tellWaiting: (reply: ApiError) => void = () => {};
  /** Answers the caller at once. */
  readonly calledOff = new Promise<ApiError>((resolve) => {
    this.tellWaiting = resolve;
  });

  /** `onLeave`: from now on the request can't be called back, and its time limit runs. */
  constructor(
    readonly checksLocation: boolean,
    private readonly onLeave = () => {},
  ) {}

  get hasLeft() {
    return this.state === 'left';
  }

  get isWanted() {
    return this.state !== 'calledOff';
  }

  /** False when the request is on its way already. */
  callOff(): boolean {
    if (this.state === 'left') return false;
    this.state = 'calledOff';
    this.tellWaiting(apiError(CALLED_OFF));
    return true;
  }

  /** For whoever sends. False when nobody wants the request any more. */
  leave(): boolean {
    if (!this.isWanted) return false;
    if (this.state === 'waiting') {
      this.state = 'left';
      this.onLeave();
    }
    return true;
  }
}

/** Whether and how a request waits for the host's word on the location. */
export type Geo = boolean | Departure;
export const checksLocation = (geo: Geo | undefined) =>
  geo instanceof Departure ? geo.checksLocation : !!geo;
