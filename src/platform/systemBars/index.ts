import { StatusBar } from 'react-native';
import type { SystemBars } from './types';

export const systemBars: SystemBars = {
  // The application reaches from edge to edge, so both bars show its own ground.
  changeBarColors: light => StatusBar.setBarStyle(light ? 'light-content' : 'dark-content', true),
};
