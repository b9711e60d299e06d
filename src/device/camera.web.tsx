/*
 * Opens a camera once when mounted, plays its stream in a video element and, while `onCode` is
 * given and the picture is not paused, looks for a QR code at intervals. One effect opens and
 * stops the stream; the others follow it together with the pause and torch settings. Pictures are
 * taken by drawing the video's current frame on a canvas.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { CameraProps } from './cameraTypes';
import { codeIn } from './codeReader.web';

/** Between two looks for a code. */
const LOOK_EVERY = 250;

const WISHES = { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1080 } };

/** The computer's camera, or that of the phone whose browser it is. */
export function Camera({ ref, isTorchOn = false, isPaused = false, onCode, onReady, onMissing }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [stream, setStream] = useState<MediaStream>();
  // The opening effect runs once, so it reads the callback through a ref to reach the latest one
  // instead of that of the first render.
  const missing = useRef(onMissing);
  missing.current = onMissing;

  useEffect(() => {
    let isOpen = true;
    let opened: MediaStream | undefined;
    openCamera().then(
      (live) => {
        // The user may grant the camera after this component has gone. The clean-up had nothing to
        // stop then, so the late stream is stopped here, or the camera would stay on.
        if (!isOpen) return stop(live);
        opened = live;
        setStream(live);
      },
      () => isOpen && missing.current?.(),
    );
    return () => {
      isOpen = false;
      if (opened) stop(opened);
    };
  }, []);

  useEffect(() => {
    if (video.current) video.current.srcObject = stream ?? null;
  }, [stream]);

  useEffect(() => {
    if (!stream || !video.current) return;
    if (isPaused) video.current.pause();
    else video.current.play().catch(() => undefined);
  }, [stream, isPaused]);

  useEffect(() => {
    const [track] = stream?.getVideoTracks() ?? [];
    track?.applyConstraints({ advanced: [{ torch: isTorchOn } as MediaTrackConstraintSet] }).catch(() => undefined);
  }, [stream, isTorchOn]);

  const tellCode = useRef(onCode);
  tellCode.current = onCode;
  // Only whether there is a callback counts, so a new function on each render does not restart the
  // timer.
  const isReading = Boolean(onCode) && stream !== undefined && !isPaused;
  useEffect(() => {
    if (!isReading) return;
    let isLooking = true;
    const look = async () => {
      const { current: live } = video;
      const code = live && (await codeIn(live, live.videoWidth, live.videoHeight).catch(() => undefined));
      // A look that was under way when reading stopped may still finish; its code is dropped.
      if (code && isLooking) tellCode.current?.(code);
    };
    const timer = setInterval(look, LOOK_EVERY);
    return () => {
      isLooking = false;
      clearInterval(timer);
    };
  }, [isReading]);

  useImperativeHandle(ref, () => ({
    async takePicture({ width, quality }) {
      const { videoWidth, videoHeight } = video.current ?? {};
      if (!video.current || !videoWidth || !videoHeight) throw new Error('The camera is not ready');
      // Never enlarges: a frame of 1920 by 1080 asked for at 960 gives scale 0.5 and 960 by 540;
      // asked for at 3000 it keeps its size.
      const scale = Math.min(width / videoWidth, 1);
      const canvas = document.createElement('canvas');
      canvas.width = Math.round(videoWidth * scale);
      canvas.height = Math.round(videoHeight * scale);
      canvas.getContext('2d')?.drawImage(video.current, 0, 0, canvas.width, canvas.height);
      const file = await new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/jpeg', quality));
      if (!file) throw new Error('The picture could not be stored');
      return { url: URL.createObjectURL(file), width: canvas.width, height: canvas.height, fileSize: file.size };
    },
  }));

  return (
    <video
      ref={video}
      muted
      playsInline
      onLoadedData={onReady}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}

/** Without a secure address a browser offers no cameras at all. */
async function openCamera() {
  if (!navigator.mediaDevices) throw new Error('No camera');
  return navigator.mediaDevices.getUserMedia({ video: WISHES });
}

function stop(stream: MediaStream) {
  for (const track of stream.getTracks()) track.stop();
}
