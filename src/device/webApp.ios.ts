import { Directory, Paths } from 'expo-file-system';

/** The folder of the web app that is packaged with the iOS app. */
export const webAppFolder = new Directory(Paths.bundle, 'webApp').uri.replace(/\/*$/, '/');
