import { type ApiError, apiError } from './ApiError';

const CALLED_OFF = 'CALLED_OFF';

/** The answer of a request that was called off: it was never sent, and the user needs no message. */
export const isCalledOff = ({ errorCode }: ApiError) => errorCode === CALLED_OFF;

/**
 * Lets the user cancel a request until it is sent; handed to the operation in place of its `geo`. Before that
 * the host checks where the user is, which may take any time.
 */
export class Departure {
  private state: 'waiting' | 'left' | 'calledOff' = 'waiting';
  private tellWaiting: (reply: ApiError) => void = () => {};
  /** Resolves as soon as the request is called off. */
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

  /** Called just before sending. False when the request has been called off. */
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
