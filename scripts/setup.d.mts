export function build(): Promise<void>;
export function checkBuildValues(): void;
