/** Makes a table whose ids stay literal types while its other fields keep their plain ones. */
export function tableOf<Fields>() {
  return <const Id extends string>(
    rows: readonly (Fields & { id: Id })[],
  ): readonly (Fields & { id: Id })[] => rows;
}
