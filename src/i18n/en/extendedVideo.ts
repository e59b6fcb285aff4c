export const extendedVideo = {
  alertTitle: 'Long Video',
  alertBodySeconds: 'Video longer than {{maxVideoLength}} seconds will be trimmed',
  alertBodyMinute: 'Video longer than 1 minute will be trimmed',
  alertBodyMinutes: 'Video longer than {{maxVideoLength}} minutes will be trimmed',
  alertNBtn: "Don't show again",
  alertPBtn: 'OK',
} as const;
