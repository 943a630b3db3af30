// Runs in the measured page before the page's own scripts, and is asked by the programs beside it.
(() => {
  const FRAME = 1000 / 60;
  /** What hasn't been answered by then never will be. */
  const PATIENCE = 3000;
  const REST = 300;

  const nextFrame = window.requestAnimationFrame;

  /** Asked before a frame is painted: when it has been. */
  const frameIsOut = () =>
    new Promise((resolve) => {
      const channel = new MessageChannel();
      channel.port1.onmessage = () => resolve(performance.now());
      channel.port2.postMessage(null);
    });

  /** When what is in the document now has been painted. */
  const painted = () => new Promise((resolve) => nextFrame(() => resolve(frameIsOut())));

  const until = (isTrue) =>
    new Promise((resolve) => {
      if (isTrue()) return resolve();
      const observer = new MutationObserver(() => {
        if (!isTrue()) return;
        observer.disconnect();
        resolve();
      });
      observer.observe(document, { subtree: true, childList: true });
    });

  const pause = (time) => new Promise((resolve) => setTimeout(resolve, time));

  /**
   * When the effect of the next event of that type is on the screen, and how long that took. It looks before
   * each frame, ahead of the page's own callbacks: what these do after the frame is no part of the answer.
   */
  const answer = (type, isAnswered) =>
    new Promise((resolve) => {
      const take = ({ timeStamp }) => {
        const look = async () => {
          const isLate = performance.now() - timeStamp > PATIENCE;
          if (!isLate && !isAnswered()) return nextFrame(look);
          const at = isLate ? timeStamp + PATIENCE : await frameIsOut();
          resolve({ at, took: at - timeStamp });
        };
        nextFrame(look);
      };
      document.addEventListener(type, take, { capture: true, once: true });
    });

  const cardOf = (tile) => document.querySelector(`[data-testid="${tile}"]`)?.firstElementChild;

  /** Below the tabs; beneath the first row there may be a card. */
  const TOPS = [300, 400, 500];
  const rowsOnTop = (kind) =>
    TOPS.map((y) => document.elementFromPoint(window.innerWidth / 2, y)?.closest(`[data-testid^="${kind}-"]`))
      .filter(Boolean)
      .map((row) => row.dataset.testid);

  /** The answer to the tap that comes next: the page must be listening before the finger is down. */
  let awaited = null;

  let frames = null;
  const frame = (time) => {
    if (!frames) return;
    frames.push(time);
    nextFrame(frame);
  };

  const GAP = 12;
  const hasTile = (y) =>
    [y, y + GAP].some((at) =>
      document.elementFromPoint(window.innerWidth / 3, at)?.closest('[data-testid^="match-entry-"]'),
    );

  /** Looking costs a layout each time: frames are not counted meanwhile, and most of them go without. */
  const LOOK_EVERY = 100;
  let looks = null;
  const look = async () => {
    if (!looks) return;
    looks.push([0.5, 0.85].every((part) => hasTile(window.innerHeight * part)));
    await pause(LOOK_EVERY);
    nextFrame(look);
  };

  const held = [];
  let draws = null;
  /** A match of the lobby, or a team of a leaderboard. */
  const rowOf = (props) => {
    if (typeof props?.matchId === 'number' && typeof props.status === 'number') {
      return `${props.status} ${props.matchId}`;
    }
    return typeof props?.teamId === 'number' && typeof props.index === 'number'
      ? `team ${props.teamId}`
      : null;
  };
  const isComponent = (fiber) => fiber.tag === 0 || fiber.tag === 1 || fiber.tag === 11 || fiber.tag === 15;
  const PERFORMED_WORK = 1;

  /** What React has drawn anew: it leaves a branch that didn't change as the object that it was. */
  function collect(fiber, row, drawn) {
    const own = row ?? rowOf(fiber.memoizedProps);
    if (isComponent(fiber) && fiber.flags & PERFORMED_WORK) {
      if (own) drawn.rows.add(own);
      else drawn.others.push(fiber.type.displayName ?? fiber.type.name ?? fiber.type.render?.name ?? '?');
    }
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) collect(child, own, drawn);
  }

  // React tells the developer tools of each update, also in a release build.
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    renderers: new Map(),
    checkDCE() {},
    inject: () => 1,
    onCommitFiberUnmount() {},
    onPostCommitFiberRoot() {},
    onCommitFiberRoot(_renderer, { current }) {
      if (!draws) return;
      const drawn = { rows: new Set(), others: [] };
      collect(current, null, drawn);
      draws.push({ rows: [...drawn.rows], others: drawn.others });
    },
  };

  let scrolledAt = 0;
  const noteScroll = () => {
    scrolledAt = performance.now();
  };
  document.addEventListener('scroll', noteScroll, { capture: true, passive: true });

  window.bench = {
    /** A turning page, or one that still fills, is no place for a finger. */
    async settled() {
      noteScroll();
      while (performance.now() - scrolledAt < REST) await pause(REST / 4);
    },
    async shown(selector) {
      await until(() => document.querySelector(selector));
      return painted();
    },
    /** Where the first row is, once it has been painted. The page listens for the finger by then. */
    async firstRow(selector) {
      await until(() => document.querySelector(selector));
      const at = await painted();
      const row = document.querySelector(selector);
      this.awaitTilePressed(row.dataset.testid);
      const { x, y, width, height } = row.getBoundingClientRect();
      return { at, place: { x: x + width / 2, y: y + height / 2 } };
    },
    /** The tile's card gets one more layer while a finger is on it; a page without a script answers at once. */
    awaitTilePressed(tile) {
      const layers = cardOf(tile)?.childElementCount ?? 0;
      const isPlain = !document.scripts.length;
      awaited = answer('touchstart', () => isPlain || (cardOf(tile)?.childElementCount ?? 0) > layers);
    },
    /** A tab has answered when a row of another list stands where those of the former stood. */
    awaitList(kind = 'match-entry') {
      const before = rowsOnTop(kind);
      awaited = answer('touchend', () => rowsOnTop(kind).some((row) => !before.includes(row)));
    },
    awaited: () => awaited,
    /** How far down the page's longest list is. */
    depth: () => Math.max(...[...document.querySelectorAll('div')].map(({ scrollTop }) => scrollTop)),
    startFrames() {
      frames = [];
      nextFrame(frame);
    },
    /** Frames that the screen could have shown and the page did not. */
    stopFrames() {
      const times = frames;
      frames = null;
      const gaps = times.slice(1).map((time, index) => time - times[index]);
      const lost = gaps.reduce((sum, gap) => sum + Math.max(0, Math.round(gap / FRAME) - 1), 0);
      return { lost, due: lost + gaps.length, longest: Math.max(...gaps) };
    },
    startLooks() {
      looks = [];
      nextFrame(look);
    },
    /** Share of the moments in which rows were missing where rows belong. */
    stopLooks() {
      const found = looks;
      looks = null;
      return found.filter((isWhole) => !isWhole).length / found.length;
    },
    /** Animations stand still meanwhile: React would draw their next step together with a push. */
    startDraws() {
      draws = [];
      window.requestAnimationFrame = (callback) => held.push(callback);
    },
    stopDraws() {
      const found = draws;
      draws = null;
      window.requestAnimationFrame = nextFrame;
      for (const callback of held.splice(0)) nextFrame(callback);
      return found;
    },
  };
})();
