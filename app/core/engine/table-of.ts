/** Types a table's rows: ids stay literal types, other fields have the types of `Fields`. */
export function tableOf<Fields>() {
  return <const Id extends string>(
    rows: readonly (Fields & { id: Id })[],
  ): readonly (Fields & { id: Id })[] => rows;
}
