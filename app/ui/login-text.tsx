import { Fragment } from 'react';

/** A login for a narrow place: it may wrap after each dot. */
export function LoginText({ login }: { login: string }) {
  const [first, ...rest] = login.split('.');
  return (
    <>
      {first}
      {rest.map((part, i) => (
        <Fragment key={`${i} ${part}`}>
          .<wbr />
          {part}
        </Fragment>
      ))}
    </>
  );
}
