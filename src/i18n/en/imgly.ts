export const imgly = {
  filter: {
    reset: 'Reset',
    none: 'None',
  },
} as const;
