export const root: string;
export function run(command: string, args: string[], env?: Record<string, string>): boolean;
export function newestChange(path: string): number;
export function ensurePackages(): void;
export function ensureBuild(): void;
export function findChromium(): string | undefined;
export function findXvfb(): string | undefined;
export function ensureBrowser(): void;
