/** Whether what was picked can still be read after a restart. */
export const picksOutliveProcess = true;
