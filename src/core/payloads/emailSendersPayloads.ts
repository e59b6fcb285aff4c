export type EmailSendersPayloads = {};
