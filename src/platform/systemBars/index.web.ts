import type { SystemBars } from './types';

export const systemBars: SystemBars = {
  // The status bar that the browser draws takes its colour from this.
  changeBarColors: light => {
    document.documentElement.dataset.barStyle = light ? 'light-content' : 'dark-content';
  },
};
