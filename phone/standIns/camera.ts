import type { BarcodeScanningResult, CameraViewProps } from 'expo-camera';
import { createElement, useEffect } from 'react';
import { Platform } from 'react-native';
import { builtConfig, declaresAndroidPermission } from './builtConfig';
import { device, subscribe } from './device';

export async function getCameraPermissionsAsync() {
  const granted =
    Platform.OS === 'ios'
      ? !!builtConfig.ios?.infoPlist?.NSCameraUsageDescription
      : declaresAndroidPermission('android.permission.CAMERA');
  return { granted, status: granted ? 'granted' : 'denied', canAskAgain: granted, expires: 'never' };
}

export const Camera = { getCameraPermissionsAsync, requestCameraPermissionsAsync: getCameraPermissionsAsync };

/** Holds a QR code before the camera. */
export const showCode = (data: string) => void device.events.emit('camera.code', { type: 'qr', data });

export function CameraView({ onBarcodeScanned, children, style, testID }: CameraViewProps) {
  if (children) device.faults.add('The camera view does not take children');
  useEffect(
    () => subscribe<BarcodeScanningResult>('camera.code', code => onBarcodeScanned?.(code)).remove,
    [onBarcodeScanned],
  );
  return createElement('ExpoCamera', { style, testID });
}
