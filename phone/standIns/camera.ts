import type { BarcodeScanningResult, CameraViewProps } from 'expo-camera';
import { createElement, useEffect } from 'react';
import { Platform } from 'react-native';
import { device, subscribe } from './device';
import { askForPermissions, permissionResponse } from './expoPermissions';

const PERMISSION = `${Platform.OS}.permission.CAMERA`;

export const cameraPermission = () => permissionResponse(PERMISSION);
export const askForCamera = () => askForPermissions(PERMISSION);

const REPORTED_EVERY_MS = 500;

/** Holds a QR code before the camera for a moment, which reports it again and again. */
export function showCode(data: string) {
  const report = () => void device.events.emit('camera.code', { type: 'qr', data });
  report();
  setTimeout(report, REPORTED_EVERY_MS);
}

export function CameraView({ onBarcodeScanned, onMountError, children, style, testID }: CameraViewProps) {
  if (children) device.faults.add('The camera view does not take children');
  // biome-ignore lint/correctness/useExhaustiveDependencies: the camera is opened once
  useEffect(() => {
    if (!cameraPermission().granted) onMountError?.({ message: 'The camera may not be used' });
  }, []);
  useEffect(
    () => subscribe<BarcodeScanningResult>('camera.code', code => onBarcodeScanned?.(code)).remove,
    [onBarcodeScanned],
  );
  return createElement('ExpoCamera', { style, testID });
}
