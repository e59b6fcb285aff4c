import type { BarcodeScanningResult, CameraViewProps } from 'expo-camera';
import { createElement, useEffect } from 'react';
import { Platform } from 'react-native';
import { device, subscribe } from './device';
import { askForPermissions, permissionResponse } from './expoPermissions';

const PERMISSION = `${Platform.OS}.permission.CAMERA`;

export const cameraPermission = () => permissionResponse(PERMISSION);
export const askForCamera = () => askForPermissions(PERMISSION);

/** Holds a QR code before the camera. */
export const showCode = (data: string) => void device.events.emit('camera.code', { type: 'qr', data });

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
