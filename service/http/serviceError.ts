interface ErrorKind {
  /** Read at the top of the body by sign-in and the member lists. */
  name?: string;
  type?: string;
  errorType?: string;
}

/** Thrown by a handler to refuse a request; becomes the response's status and error body. */
export class ServiceError extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly kind: ErrorKind = {},
  ) {
    super(message);
    this.name = kind.name ?? 'RequestError';
  }
}

/** The application reads the message in two places, depending on the caller, so both are filled. */
export function errorBody({ name, message, kind }: ServiceError) {
  const type = kind.type ?? name;
  return { name, message, error: { type, errorType: kind.errorType ?? type, message } };
}

export const notFound = (what: string) =>
  new ServiceError(404, `${what} not found`, { name: 'NotFoundError' });

export const notAllowed = (message = 'You are not allowed to do this') =>
  new ServiceError(403, message, { name: 'PermissionError' });

export const invalid = (message: string) => new ServiceError(400, message, { name: 'ValidationError' });

export const notSignedIn = () =>
  new ServiceError(401, 'Authentication failed', {
    name: 'AuthenticationError',
    type: 'AuthenticationError',
  });
