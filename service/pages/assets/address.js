/** Keeps what was typed with the client, so that an interrupted form goes on where it stopped. */
const form = document.querySelector('form');

page.on(302, ({ cachedData, pinCode }) => {
  const kept = cachedData ? JSON.parse(cachedData) : {};
  const fields = { pin: pinCode, ...kept };
  for (const [name, value] of Object.entries(fields)) {
    if (form.elements[name] && !form.elements[name].value) form.elements[name].value = value ?? '';
  }
});
form.addEventListener('change', () =>
  page.send(303, { cachedData: JSON.stringify(Object.fromEntries(new FormData(form))) }),
);
page.whenHosted(() => page.send(301));
