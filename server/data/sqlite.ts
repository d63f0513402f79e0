import Driver from 'better-sqlite3';

/**
 * Compiled for Node 24.19 or later, the driver ends the whole process when one of its objects is
 * garbage-collected (nodejs/node#65446). So all of them are kept; there are few.
 */
const kept: object[] = [];

export type Statement = Driver.Statement;

function keep<T extends object>(made: T): T {
  kept.push(made);
  return made;
}

export class Sqlite extends Driver {
  constructor(file: string, options?: Driver.Options) {
    super(file, options);
    keep(this);
  }

  override prepare<Values extends unknown[] | object = unknown[], Row = unknown>(source: string) {
    return keep(super.prepare<Values, Row>(source));
  }

  override pragma(source: string, { simple = false }: Driver.PragmaOptions = {}): unknown {
    const statement = this.prepare(`PRAGMA ${source}`);
    if (!statement.reader) return statement.run();
    return simple ? statement.pluck().get() : statement.all();
  }
}
