import styles from './passage.module.css';

/** A text to read, a paragraph per line. Notes (`• …`) and headings (`Text 1`) look different. */
export function Passage({ text }: { text: string }) {
  return (
    <blockquote className={styles.passage}>
      {text.split('\n').map((line, i) => (
        <p key={i} data-kind={kindOf(line)}>
          {line}
        </p>
      ))}
    </blockquote>
  );
}

function kindOf(line: string): 'note' | 'name' | undefined {
  if (line.startsWith('• ')) return 'note';
  return /^Text \d$/.test(line) ? 'name' : undefined;
}
