/** A request path. Only `path` and `encoded` make one, so that nothing from outside gets into it as it came. */
class RequestPath {
  constructor(private readonly text: string) {}

  toString() {
    return this.text;
  }
}

export type Path = RequestPath;

/**
 * Text from outside (a scanned code, a typed name, a link) must not change which request is made: the characters
 * that would end a segment or a value are escaped, everything else stays byte for byte. A path within a path stays.
 */
export const path = (parts: TemplateStringsArray, ...values: (string | number | Path)[]): Path =>
  new RequestPath(
    String.raw(
      { raw: parts },
      ...values.map(value =>
        value instanceof RequestPath ? value : String(value).replace(/[/?#%&\\\s]/g, encodeURIComponent),
      ),
    ),
  );

/** For values of which the service wants every special character escaped. */
export const encoded = (value: string): Path => new RequestPath(encodeURIComponent(value));

/** "." and ".." cannot be escaped: URL parsers resolve them even when they are written "%2E". */
export const hasDotSegment = (written: string) => /\/(\.|%2e){1,2}(\/|$)/i.test(written.replace(/\?.*/s, ''));
