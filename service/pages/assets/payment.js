/** The page takes the money itself, or lets the client open a payment app for it. */
(() => {
  const gateway = 'testpay';
  const form = document.querySelector('form');
  const pay = form.querySelector('.go');
  const cancel = form.querySelector('#cancel');

  const wait = (isWaiting) => {
    pay.disabled = isWaiting;
    cancel.hidden = !isWaiting;
  };
  /** Until there is a clear answer the next press is the same attempt, whichever way it pays. */
  let attempt = null;
  const finish = ({ success, message }) => {
    if (message !== page.UNCLEAR) attempt = null;
    wait(false);
    pay.disabled = success;
    page.say(message, !success);
  };
  page.on(16, finish);
  page.on(44, finish);

  page.whenHosted(() => {
    page.send(1);
    page.send(13, { gateway });
    page.send(41, { merchant: gateway });
  });

  const ways = {
    async wallet(wish) {
      if (wish.outcome === 'lost') return;
      const isDone = await page.act('deposit', wish);
      attempt = null;
      wait(false);
      pay.disabled = isDone;
    },
    app: (wish) => page.send(15, { gateway, paymentType: 'UPI', paymentData: wish }),
    card: (wish) => page.send(43, wish),
  };

  form.addEventListener('submit', async (event) => {
    event.preventDefault();
    const { way, ...wish } = Object.fromEntries(new FormData(form));
    attempt ??= `${Date.now()} ${Math.random()}`;
    wait(true);
    page.say('Waiting for your bank');
    try {
      await ways[way]({ ...wish, attempt });
    } catch {
      finish({ success: false, message: page.UNCLEAR });
    }
  });

  cancel.addEventListener('click', () => {
    page.send(17, { gateway });
    wait(false);
    page.say('You have cancelled the payment', true);
  });
})();
