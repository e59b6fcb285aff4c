interface ChoiceOptions {
  isMultiple: boolean;
  hasVideos: boolean;
  /** Phones open their camera, other devices their files. */
  fromCamera?: boolean;
}

/** The browser's own file dialogue; undefined when the user closes it. */
export function chooseFiles({ isMultiple, hasVideos, fromCamera = false }: ChoiceOptions) {
  return new Promise<File[] | undefined>(resolve => {
    const input = document.createElement('input');
    input.type = 'file';
    input.multiple = isMultiple;
    input.accept = hasVideos ? 'image/*,video/*' : 'image/*';
    if (fromCamera) input.capture = 'environment';
    input.hidden = true;
    const finish = (files?: File[]) => {
      input.remove();
      resolve(files);
    };
    input.onchange = () => finish([...(input.files ?? [])]);
    input.oncancel = () => finish();
    // Some browsers forget an input that is not part of the page.
    document.body.append(input);
    input.click();
  });
}
