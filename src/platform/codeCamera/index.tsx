import { type BarcodeSettings, CameraView } from 'expo-camera';
import type { CodeCamera as CodeCameraType } from './types';

const qrOnly: BarcodeSettings = { barcodeTypes: ['qr'] };

export const CodeCamera: CodeCameraType = ({ scan, onCode, onError, style }) => (
  <CameraView
    testID="codeCamera"
    facing="back"
    barcodeScannerSettings={qrOnly}
    // Without a listener the native scanner rests.
    onBarcodeScanned={scan ? ({ data }) => onCode(data) : undefined}
    onMountError={onError}
    style={style}
  />
);
