/*
 * Spans the screen's width and 60% of its height: 480 of 800.
 */
import { screenHeight, screenWidth } from '@/platform/screenSize';

export const cameraArea = { width: screenWidth, height: screenHeight * 0.6 };
