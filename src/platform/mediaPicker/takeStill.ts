import { drawScaled, toJpeg } from './drawPicture';
import { nextEvent } from './openVideo';

const layer = 'position:fixed;inset:0;z-index:2147483647;background:#000;display:flex;flex-direction:column';
const round = 'width:64px;height:64px;border-radius:32px;border:4px solid #fff;font-size:24px;color:#fff;';

function button(name: string, label: string, background: string) {
  const element = document.createElement('button');
  element.type = 'button';
  element.textContent = label;
  element.ariaLabel = name;
  element.dataset.testid = name;
  element.style.cssText = `${round}background:${background}`;
  return element;
}

/**
 * A picture from the camera of a computer, over the whole window. Undefined when the user closes it; rejects
 * when there is no camera or no access to it.
 */
export async function takeStill(): Promise<File | undefined> {
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
  const video = document.createElement('video');
  video.muted = true;
  video.playsInline = true;
  video.srcObject = stream;
  video.style.cssText = 'flex:1;min-height:0;object-fit:contain';
  const close = button('camera-close', '×', 'transparent');
  const shutter = button('camera-shutter', '', '#fff');
  const bar = document.createElement('div');
  bar.style.cssText = 'display:flex;justify-content:center;gap:48px;padding:24px';
  bar.append(close, shutter);
  const overlay = document.createElement('div');
  overlay.style.cssText = layer;
  overlay.role = 'dialog';
  overlay.ariaModal = 'true';
  overlay.append(video, bar);
  const press = ({ key }: KeyboardEvent) => key === 'Escape' && close.click();
  document.addEventListener('keyup', press);
  document.body.append(overlay);
  try {
    await video.play();
    const pressed = await Promise.race([nextEvent(shutter, 'click'), nextEvent(close, 'click')]);
    if (pressed.currentTarget === close || pressed.target === close) return undefined;
    const still = await toJpeg(drawScaled(video, video.videoWidth, video.videoHeight), 0.95);
    return new File([still], `${Date.now()}.jpg`, { type: still.type });
  } finally {
    for (const track of stream.getTracks()) track.stop();
    document.removeEventListener('keyup', press);
    overlay.remove();
  }
}
