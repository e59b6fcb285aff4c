import { orientationToRotation } from '@/core/pictureRotation';

/** A drawn photo as a camera held that way would have stored it; the number tells the photos apart. */
export function samplePhoto(number: number, orientation = 1): string {
  const { rotation } = orientationToRotation(orientation);
  const [width, height] = rotation % 180 ? [300, 400] : [400, 300];
  const hue = (number * 47 + 190) % 360;
  const turn = `translate(${width / 2} ${height / 2}) rotate(${-rotation}) translate(-200 -150)`;
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><g transform="${turn}">
<rect width="400" height="300" fill="hsl(${hue} 60% 78%)"/><circle cx="300" cy="90" r="34" fill="#fff6d8"/>
<path d="M0 220L110 110L200 200L280 140L400 240V300H0Z" fill="hsl(${hue} 40% 45%)"/>
<text x="24" y="70" font-family="sans-serif" font-size="56" fill="#fff">${number}</text></g></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(drawing)}`;
}
