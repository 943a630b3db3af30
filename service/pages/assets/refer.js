/** Whom the user can invite, and that the code has been taken. */
page.on(214, (contacts) => {
  if (Array.isArray(contacts)) page.say(`Invited: ${contacts.map(({ name }) => name).join(', ')}`);
  else page.say('Your contacts could not be read', true);
});
document.querySelector('[data-send="207"]').addEventListener('click', () => page.say('Copied'));
