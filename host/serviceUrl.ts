/** The stand-in service answers on the page's own origin. */
export const serviceUrl = () => window.location.origin;
