/** The client asks the user for the camera; a refusal has no answer. */
page.on(102, ({ success }) => {
  if (!success) return;
  document.querySelector('#camera').hidden = true;
  document.querySelector('form').hidden = false;
});
