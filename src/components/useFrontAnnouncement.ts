import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { announce } from '@/kit/spoken/announce';

function useNews(text: string, subject: unknown, known?: unknown) {
  const isInFront = useIsFocused();
  const said = useRef(known);
  useEffect(() => {
    if (!isInFront || subject === said.current) return undefined;
    // A page may render what it held before and replace it at once.
    const soon = setTimeout(() => {
      said.current = subject;
      announce(text);
    });
    return () => clearTimeout(soon);
  }, [isInFront, subject, text]);
}

/** Says what stands on a page, and whatever takes its place. Under another page or tab it waits until it is in front. */
export const useFrontAnnouncement = (text: string) => useNews(text, text);

/** Says the heading when the page gets another content in place; a page that opens is read by the phone itself. */
export const useNewHeading = (heading: string, content: unknown = heading) =>
  useNews(heading, content, content);
