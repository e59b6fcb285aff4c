/** What Android shows for as long as the work goes on. */
export interface WorkNotice {
  title: string;
  text: string;
}

export interface BackgroundWork {
  /**
   * Keeps the script running after the user has left: on Android until the work ends, on iOS for about half a
   * minute. The result ends it.
   */
  begin(notice: WorkNotice): () => void;
}
