import type { TSchema } from 'typebox';

/** Everything in an address is text. Reads numbers and booleans where the schema wants them. */
export function readQuery(query: unknown, schema: TSchema): unknown {
  const { properties = {} } = schema as { properties?: Record<string, { type?: string }> };
  const read = Object.entries(query as Record<string, unknown>).map(([name, value]) => {
    const type = Object.hasOwn(properties, name) ? properties[name]!.type : undefined;
    return [name, type && type !== 'string' ? fromText(value) : value];
  });
  return Object.fromEntries(read);
}

function fromText(value: unknown): unknown {
  try {
    return JSON.parse(String(value));
  } catch {
    return value;
  }
}
