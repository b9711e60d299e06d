import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** Without a zoom the camera keeps the one it has. */
interface CameraMove {
  target: Coordinate;
  zoom?: number;
  /** Milliseconds. */
  duration: number;
}

/** What the map shows once it has come to rest. */
export interface CameraRest {
  target: Coordinate;
  zoom: number;
  northEast: Coordinate;
  southWest: Coordinate;
}

export interface MapHandle {
  moveCamera(move: CameraMove): void;
}

/** Zooms count on tiles of 256 points, from 4 for a country to 19 for a house. */
export interface MapProps {
  ref?: Ref<MapHandle>;
  minZoom: number;
  maxZoom: number;
  /** Where the map opens. */
  initial: { target: Coordinate; zoom: number };
  hasZoomButtons?: boolean;
  /** The map can be moved from now on. */
  onLoad?: () => void;
  onCameraIdle?: (rest: CameraRest) => void;
  /** A tap on the ground, beside all markers. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export interface MapMarkerProps {
  coordinate: Coordinate;
  /** The point of the view that stands on the spot: its centre, or the middle of its lower edge. */
  anchor?: 'center' | 'bottom';
  /** Shifts the view, in points. */
  offset?: { x: number; y: number };
  /** Higher ones cover lower ones. */
  zIndex?: number;
  onPress?: () => void;
  isSelected?: boolean;
  children: ReactNode;
}

export interface MapLineProps {
  points: Coordinate[];
  color: string;
  width: number;
}

export interface MapCircleProps {
  center: Coordinate;
  /** Metres. */
  radius: number;
  strokeColor: string;
  strokeWidth: number;
  fillColor: string;
}
