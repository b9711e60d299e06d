/** The folder of the web app that is packaged with the Android app. */
export const webAppFolder = 'file:///android_asset/webApp/';
