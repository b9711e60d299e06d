/*
 * Names icons by their use, so callers need not know the pictures.
 */
import Handshake from 'lucide-react-native/icons/handshake';
import Network from 'lucide-react-native/icons/network';

export const TEAM = Network;
export const OTHER_TEAMS = Handshake;
