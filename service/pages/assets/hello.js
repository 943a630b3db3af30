/** A page that says nothing for long is taken for one that doesn't work. */
page.whenHosted(() => page.send(1));
