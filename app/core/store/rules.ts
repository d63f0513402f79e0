type Rules = typeof import('./progress-rules');

let rules: Rules | undefined;

/**
 * The rules of the game count by the outlines of all courses, which makes them too heavy for the
 * first view. Every screen but the first one waits for them, as it does for its texts.
 */
export async function loadRules(): Promise<Rules> {
  rules ??= await import('./progress-rules');
  return rules;
}

export function loadedRules(): Rules | undefined {
  return rules;
}
