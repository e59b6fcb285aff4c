/** The URLs of picked files end with the page. */
export const picksOutliveProcess = false;
