export const extendedVideo = {
  alertTitle: 'Long Video',
  alertBodySeconds: 'Video longer than {{maxVideoLength}} seconds will be trimmed',
  alertBodyMinute: 'Video longer than 1 minute will be trimmed',
  alertBodyMinutes: 'Video longer than {{maxVideoLength}} minutes will be trimmed',
  alertNBtn: 'Alert nbtn',
  alertPBtn: 'OK',
} as const;
