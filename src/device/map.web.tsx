import type { Feature } from 'geojson';
import type { GeoJSONSource, LayerSpecification, Map as MapEngine, StyleSpecification } from 'maplibre-gl';
import {
  type CSSProperties,
  createContext,
  type KeyboardEvent,
  useContext,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { config } from '@/core/config';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { MapZoomButtons } from './MapZoomButtons';
import { circleShape, lineShape, plainStyle, toAppZoom, toEngineZoom, toLngLat } from './mapShapes';
import type { MapCircleProps, MapLineProps, MapMarkerProps, MapProps } from './mapTypes';
import { type MarkerLayer, markerLayer } from './markerLayer';

export type * from './mapTypes';

interface Drawn {
  engine: MapEngine;
  markers: MarkerLayer;
}

const DrawnMap = createContext<Drawn | undefined>(undefined);

const STYLE_TIMEOUT = 8000;
let knownStyle: StyleSpecification | undefined;

/** It comes once a session. Houses can be found on an empty ground too, when the map's own host does not answer. */
async function fetchStyle(): Promise<StyleSpecification> {
  if (knownStyle) return knownStyle;
  try {
    const reply = await fetch(config.mapStyle, { signal: AbortSignal.timeout(STYLE_TIMEOUT) });
    if (reply.ok) knownStyle = await reply.json();
  } catch {}
  return knownStyle ?? plainStyle;
}

/** A map that can be moved and zoomed, but neither turned nor tilted. */
export function MapView({ ref, minZoom, maxZoom, initial, hasZoomButtons, style, children, ...events }: MapProps) {
  const host = useRef<HTMLDivElement>(null);
  const [drawn, setDrawn] = useState<Drawn>();
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const latest = useRef(events);
  latest.current = events;

  // biome-ignore lint/correctness/useExhaustiveDependencies: zooms and place count when the map opens
  useEffect(() => {
    let engine: MapEngine | undefined;
    let isGone = false;

    async function open() {
      const [{ Map: Engine }, mapStyle] = await Promise.all([import('maplibre-gl'), fetchStyle()]);
      if (isGone || !host.current) return;
      const map = new Engine({
        container: host.current,
        style: mapStyle,
        center: toLngLat(initial.target),
        zoom: toEngineZoom(initial.zoom),
        minZoom: toEngineZoom(minZoom),
        maxZoom: toEngineZoom(maxZoom),
        attributionControl: false,
        dragRotate: false,
        pitchWithRotate: false,
        touchPitch: false,
        fadeDuration: 0,
      });
      engine = map;
      map.touchZoomRotate.disableRotation();
      map.keyboard.disableRotation();
      const markers = markerLayer(map);
      map.on('moveend', () => {
        if (map.isMoving()) return;
        const bounds = map.getBounds();
        latest.current.onCameraIdle?.({
          target: toCoordinate(map.getCenter()),
          zoom: toAppZoom(map.getZoom()),
          northEast: toCoordinate(bounds.getNorthEast()),
          southWest: toCoordinate(bounds.getSouthWest()),
        });
      });
      map.on('click', ({ originalEvent: { target } }) => {
        if (!markers.element.contains(target as Node)) latest.current.onPress?.();
      });
      map.once('load', () => setDrawn({ engine: map, markers }));
    }

    open().catch(() => !isGone && setFailed(true));
    return () => {
      isGone = true;
      setDrawn(undefined);
      engine?.remove();
    };
  }, [attempt]);

  useEffect(() => {
    if (drawn) latest.current.onLoad?.();
  }, [drawn]);

  useImperativeHandle(
    ref,
    () => ({
      moveCamera: ({ target, zoom, duration }) =>
        drawn?.engine.easeTo({
          center: toLngLat(target),
          zoom: zoom === undefined ? undefined : toEngineZoom(zoom),
          duration,
          essential: true,
        }),
    }),
    [drawn],
  );

  return (
    <View style={[styles.map, style]}>
      <div ref={host} style={hostStyle} />
      {drawn && <DrawnMap value={drawn}>{children}</DrawnMap>}
      {drawn && hasZoomButtons && (
        <MapZoomButtons onZoom={(levels) => drawn.engine.zoomTo(drawn.engine.getZoom() + levels)} />
      )}
      {hasFailed && (
        <Pressable
          style={styles.failure}
          accessibilityRole="button"
          onPress={() => {
            setFailed(false);
            setAttempt(attempt + 1);
          }}
        >
          <Text style={styles.failureText}>地图加载失败，点击重新加载</Text>
        </Pressable>
      )}
    </View>
  );
}

const toCoordinate = ({ lat, lng }: { lat: number; lng: number }) => ({ latitude: lat, longitude: lng });

/** A view that stays on its spot of the map. */
export function MapMarker({ coordinate, anchor, offset, zIndex, onPress, isSelected, children }: MapMarkerProps) {
  const { markers } = useContext(DrawnMap)!;
  const view = useRef<HTMLDivElement>(null);
  const { latitude, longitude } = coordinate;

  useLayoutEffect(() => markers.place(view.current!, { latitude, longitude }), [markers, latitude, longitude]);

  const press = onPress && {
    role: 'button',
    tabIndex: 0,
    'aria-pressed': isSelected,
    onClick: onPress,
    onKeyDown: ({ key }: KeyboardEvent) => key === 'Enter' && onPress(),
  };
  return createPortal(
    <div ref={view} style={{ ...spotStyle, alignItems: anchor === 'bottom' ? 'flex-end' : 'center', zIndex }}>
      <div
        {...press}
        style={{
          ...markerStyle,
          cursor: onPress && 'pointer',
          pointerEvents: onPress ? 'auto' : 'none',
          left: offset?.x,
          top: offset?.y,
        }}
      >
        {children}
      </div>
    </div>,
    markers.element,
  );
}

type Paint = Pick<LayerSpecification, 'type' | 'paint' | 'layout'>;

/** Draws a shape between the ground and the markers. */
function useShape(shape: Feature, layers: Paint[]) {
  const { engine } = useContext(DrawnMap)!;
  const id = useId();
  const first = useRef(layers).current;

  useEffect(() => {
    engine.addSource(id, { type: 'geojson', data: { type: 'FeatureCollection', features: [] } });
    first.forEach((layer, index) => {
      engine.addLayer({ ...layer, id: `${id}${index}`, source: id } as LayerSpecification);
    });
    return () => {
      // a map that is gone has taken its shapes along
      if (!engine.style) return;
      first.forEach((_, index) => {
        engine.removeLayer(`${id}${index}`);
      });
      engine.removeSource(id);
    };
  }, [engine, id, first]);

  useEffect(() => {
    engine.getSource<GeoJSONSource>(id)?.setData(shape);
  }, [engine, id, shape]);
}

export function MapLine({ points, color, width }: MapLineProps) {
  const shape = useMemo(() => lineShape(points), [points]);
  useShape(shape, [
    {
      type: 'line',
      layout: { 'line-cap': 'round', 'line-join': 'round' },
      paint: { 'line-color': color, 'line-width': width },
    },
  ]);
  return null;
}

export function MapCircle({ center, radius, strokeColor, strokeWidth, fillColor }: MapCircleProps) {
  const { latitude, longitude } = center;
  const shape = useMemo(() => circleShape({ latitude, longitude }, radius), [latitude, longitude, radius]);
  useShape(shape, [
    { type: 'fill', paint: { 'fill-color': fillColor } },
    { type: 'line', paint: { 'line-color': strokeColor, 'line-width': strokeWidth } },
  ]);
  return null;
}

const hostStyle: CSSProperties = { position: 'absolute', inset: 0, overflow: 'hidden', touchAction: 'none' };
/** A point without size, which its marker overflows; a transform for each would slow the dragging of the map. */
const spotStyle: CSSProperties = {
  position: 'absolute',
  width: 0,
  height: 0,
  display: 'flex',
  justifyContent: 'center',
};
const markerStyle: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flexShrink: 0,
  width: 'max-content',
  userSelect: 'none',
  outlineOffset: 2,
  WebkitTapHighlightColor: 'transparent',
};

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden', backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  failure: { ...StyleSheet.absoluteFillObject, alignItems: 'center', justifyContent: 'center' },
  failureText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
