// The only functions newer than ES2022 that the oldest browsers, Safari 15.4 and Chrome 97, have.

type IsWanted<T> = (value: T, index: number) => unknown;

interface ReadonlyArray<T> {
  findLast(isWanted: IsWanted<T>): T | undefined;
  findLastIndex(isWanted: IsWanted<T>): number;
}

interface Array<T> {
  findLast(isWanted: IsWanted<T>): T | undefined;
  findLastIndex(isWanted: IsWanted<T>): number;
}
