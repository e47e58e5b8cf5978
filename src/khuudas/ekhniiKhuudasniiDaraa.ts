/**
 * All that the app needs once its first screen is drawn. The browser form loads it as one piece, while that
 * screen asks for the phone's permissions.
 */
export { KHUUDASNUUD } from './khuudasnuud';
export { UilchilgeeniiDavkhraguud } from './uilchilgeeniiDavkhraguud';
