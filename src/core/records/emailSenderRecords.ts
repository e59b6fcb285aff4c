/** Someone whose e-mailed photos wait for the user's decision. */
export interface EmailSenderRequest {
  senderEmail: string;
  /** One id for each waiting e-mail. */
  requestId: (number | string)[];
}

export interface EmailSenderRequests {
  data?: EmailSenderRequest[];
}

/** A sender who has been decided on. */
export interface EmailSender {
  senderEmail: string;
  status?: 'allowed' | 'blocked';
  avatarUrl?: string;
  isFriend?: boolean;
  isFriendRequest?: boolean;
}

export interface EmailSenderLists {
  allowed: EmailSender[];
  blocked: EmailSender[];
}

export interface EmailRequestImage {
  originalUrl: string;
  previewUrl: string;
}

/** A request answered from the activity feed whose outcome the service has not reported yet. */
export interface ValidatingRequest {
  email: string;
  notificationId?: string;
}
