export type EventsPayloads = {};
