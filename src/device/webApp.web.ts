/** The same web app, packaged with the page. */
export const webAppFolder = `${typeof location === 'undefined' ? '' : location.origin}/webApp/`;
