/** What every page of the service does, in the client and in an ordinary browser. */
window.page = (() => {
  const listeners = [];
  const receive = ({ data }) => {
    try {
      const message = JSON.parse(data);
      for (const [type, listener] of listeners) if (type === message.type) listener(message.data ?? {});
    } catch {}
  };
  // Android hands the client's answers to the document, iPhones to the window.
  window.addEventListener('message', receive);
  document.addEventListener('message', receive);

  /** Not every page of the client forwards what it posts to itself. */
  const post = (text) => (window.ReactNativeWebView ?? window).postMessage(text);

  const PAGE_BACK = 5;
  const BACK_KEY = 6;
  const CLOSE_PAGE = 7;
  const OPEN_LINK = 203;
  const UNCLEAR = 'Your connection broke off. Try again: nothing is done twice.';
  let isAskingBack = false;

  const send = (type, data) => {
    isAskingBack = type === PAGE_BACK;
    post(JSON.stringify({ type, data: data && JSON.stringify(data) }));
  };

  /** The client leaves the back key to some pages. The same message answers a page that has asked itself. */
  const goBack = () => {
    if (isAskingBack) isAskingBack = false;
    else if (window.navigation?.canGoBack) window.navigation.back();
    else send(CLOSE_PAGE);
  };
  listeners.push([BACK_KEY, goBack]);

  const tell = (evtName, args) => {
    const text = JSON.stringify({ evtName, callbackId: Date.now(), args });
    const isIPhone = /iPhone/.test(navigator.userAgent);
    post(isIPhone ? encodeURIComponent(encodeURIComponent(text)) : text);
  };

  /** Runs once the client has marked the page as shown by it. */
  const whenHosted = (run) => {
    if (window.qvReactNativeWebView) run();
    else setTimeout(whenHosted, 40, run);
  };

  const say = (text, hasFailed = false) => {
    const line = document.querySelector('[role=status]');
    if (!line) return;
    line.textContent = text;
    line.classList.toggle('failed', hasFailed);
  };

  /** A press whose answer is lost and the next one are the same attempt: the service does it once. */
  let attempt = null;

  /** The service answers with a text for the user, with what the client must hear, and with what the page shows then. */
  const act = async (action, fields) => {
    attempt ??= `${Date.now()} ${Math.random()}`;
    const reply = await fetch(`/pages/do/${action}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ attempt, ...fields }),
    });
    const { say: text, send: messages = [], content } = await reply.json();
    attempt = null;
    if (content) document.querySelector('main').innerHTML = content;
    say(text, !reply.ok);
    for (const { type, data } of messages) send(type, data);
    return reply.ok;
  };

  document.addEventListener('click', ({ target }) => {
    const button = target.closest('button');
    if (button?.dataset.send) {
      send(Number(button.dataset.send), button.dataset.with ? JSON.parse(button.dataset.with) : undefined);
    }
    if (button?.dataset.link) post(JSON.stringify({ type: OPEN_LINK, data: { url: button.dataset.link } }));
    if (button?.dataset.event) tell(button.dataset.event, JSON.parse(button.dataset.args));
  });

  document.addEventListener('submit', async (event) => {
    const form = event.target;
    if (!form.dataset.action) return;
    event.preventDefault();
    const button = form.querySelector('button:not([type=button])');
    button.disabled = true;
    try {
      const isDone = await act(form.dataset.action, Object.fromEntries(new FormData(form)));
      button.disabled = isDone && 'once' in form.dataset;
    } catch {
      say(UNCLEAR, true);
      button.disabled = false;
    }
  });

  const forms = {
    time: { day: 'numeric', month: 'short', hour: 'numeric', minute: '2-digit' },
    day: { day: 'numeric', month: 'short' },
  };

  /** The service sends moments; days and hours are the phone's. */
  const writeTimes = () => {
    for (const time of document.querySelectorAll('time')) {
      time.textContent = new Date(time.dateTime).toLocaleString('en-IN', forms[time.dataset.form]);
    }
  };

  /** Small sums that came on the same day stand in the line of the latest. */
  const addUpDays = () => {
    const days = new Map();
    for (const sum of document.querySelectorAll('[data-paise]')) {
      const line = sum.closest('li');
      const day = line.querySelector('time').textContent;
      const paise = Number(sum.dataset.paise) + (days.get(day)?.paise ?? 0);
      const shown = days.get(day)?.shown ?? sum;
      days.set(day, { paise, shown });
      if (shown === sum) continue;
      const digits = { minimumFractionDigits: paise % 100 ? 2 : 0 };
      shown.textContent = `+₹${(paise / 100).toLocaleString('en-IN', digits)}`;
      line.remove();
    }
  };

  document.addEventListener('DOMContentLoaded', () => {
    writeTimes();
    addUpDays();
    if (document.body.classList.contains('sheet')) whenHosted(() => send(35));
  });

  return { UNCLEAR, send, act, say, whenHosted, on: (type, listener) => listeners.push([type, listener]) };
})();
