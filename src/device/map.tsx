import {
  Camera,
  type CameraRef,
  GeoJSONSource,
  Layer,
  Map as MapEngine,
  type MapRef as MapEngineRef,
  Marker,
  type StyleSpecification,
  type ViewState,
} from '@maplibre/maplibre-react-native';
import { useId, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '@/core/config';
import { MapZoomButtons } from './MapZoomButtons';
import { circleShape, lineShape, plainStyle, toAppZoom, toEngineZoom, toLngLat } from './mapShapes';
import type { CameraRest, MapCircleProps, MapLineProps, MapMarkerProps, MapProps } from './mapTypes';

export type * from './mapTypes';

const toRest = ({ center, zoom, bounds: [west, south, east, north] }: ViewState): CameraRest => ({
  target: { longitude: center[0], latitude: center[1] },
  zoom: toAppZoom(zoom),
  northEast: { longitude: east, latitude: north },
  southWest: { longitude: west, latitude: south },
});

/** A map that can be moved and zoomed, but neither turned nor tilted. */
export function MapView({
  ref,
  minZoom,
  maxZoom,
  initial,
  hasZoomButtons,
  onLoad,
  onCameraIdle,
  onPress,
  style,
  children,
}: MapProps) {
  const camera = useRef<CameraRef>(null);
  const engine = useRef<MapEngineRef>(null);
  const [hasStyle, setHasStyle] = useState(true);

  useImperativeHandle(ref, () => ({
    moveCamera({ target, zoom, duration }) {
      const level = zoom === undefined ? undefined : toEngineZoom(zoom);
      camera.current?.easeTo({ center: toLngLat(target), zoom: level, duration });
    },
  }));

  /** A map that opens where it is asked to be never moves, so its first rest is told here. */
  const open = async () => {
    onLoad?.();
    const state = await engine.current?.getViewState();
    if (state) onCameraIdle?.(toRest(state));
  };

  const zoomBy = async (levels: number) => {
    const zoom = await engine.current?.getZoom();
    if (zoom !== undefined) camera.current?.zoomTo(zoom + levels);
  };

  return (
    <View style={[styles.map, style]}>
      <MapEngine
        ref={engine}
        // houses can be found on an empty ground too, when the map's own host does not answer
        mapStyle={hasStyle ? config.mapStyle : (plainStyle as StyleSpecification)}
        onDidFailLoadingMap={() => setHasStyle(false)}
        onDidFinishLoadingMap={open}
        onRegionDidChange={({ nativeEvent }) => onCameraIdle?.(toRest(nativeEvent))}
        onPress={onPress}
        touchRotate={false}
        touchPitch={false}
        compass={false}
        logo={false}
        attribution={false}
      >
        <Camera
          ref={camera}
          initialViewState={{ center: toLngLat(initial.target), zoom: toEngineZoom(initial.zoom) }}
          minZoom={toEngineZoom(minZoom)}
          maxZoom={toEngineZoom(maxZoom)}
        />
        {children}
      </MapEngine>
      {hasZoomButtons && <MapZoomButtons onZoom={zoomBy} />}
    </View>
  );
}

/** A view that stays on its spot of the map. */
export const MapMarker = ({ coordinate, anchor, offset, zIndex, onPress, isSelected, children }: MapMarkerProps) => (
  <Marker
    lngLat={toLngLat(coordinate)}
    anchor={anchor}
    offset={offset && [offset.x, offset.y]}
    onPress={onPress}
    accessibilityRole={onPress && 'button'}
    accessibilityState={{ selected: isSelected }}
    style={{ zIndex }}
  >
    <View>{children}</View>
  </Marker>
);

export function MapLine({ points, color, width }: MapLineProps) {
  const id = useId();
  const shape = useMemo(() => lineShape(points), [points]);
  return (
    <GeoJSONSource id={id} data={shape}>
      <Layer
        id={`${id}line`}
        type="line"
        layout={{ 'line-cap': 'round', 'line-join': 'round' }}
        paint={{ 'line-color': color, 'line-width': width }}
      />
    </GeoJSONSource>
  );
}

export function MapCircle({ center, radius, strokeColor, strokeWidth, fillColor }: MapCircleProps) {
  const id = useId();
  const { latitude, longitude } = center;
  const shape = useMemo(() => circleShape({ latitude, longitude }, radius), [latitude, longitude, radius]);
  return (
    <GeoJSONSource id={id} data={shape}>
      <Layer id={`${id}fill`} type="fill" paint={{ 'fill-color': fillColor }} />
      <Layer id={`${id}line`} type="line" paint={{ 'line-color': strokeColor, 'line-width': strokeWidth }} />
    </GeoJSONSource>
  );
}

const styles = StyleSheet.create({ map: { flex: 1, overflow: 'hidden' } });
