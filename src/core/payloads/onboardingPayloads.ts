export type OnboardingPayloads = {};
