import type { ComponentProps, ReactNode } from 'react';
import { hapticFeedback } from '../core/device/bridge';
import styles from './button.module.css';
import { sfx } from './sounds';

export type ButtonVariant =
  'primary' | 'secondary' | 'ghost' | 'danger' | 'success' | 'lapis' | 'course' | 'plain';

interface ButtonLook {
  variant?: ButtonVariant;
  size?: 'sm' | 'md' | 'lg';
  /** Full width. */
  block?: boolean;
}

type ButtonProps = Omit<ComponentProps<'button'>, 'size' | 'icon' | 'loading'> &
  ButtonLook & {
    /** Busy: the button can't be pressed, and a ring turns in place of the icon. */
    loading?: boolean;
    icon?: ReactNode;
    /** Neither sound nor vibration. */
    quiet?: boolean;
  };

/** In a form, the button that sends it needs `type="submit"`. */
export function Button({
  variant = 'primary',
  size = 'md',
  block,
  loading,
  icon,
  quiet,
  className,
  disabled,
  onClick,
  children,
  ...rest
}: ButtonProps) {
  return (
    <button
      type="button"
      {...rest}
      className={className ? `${styles.button} ${className}` : styles.button}
      data-variant={variant}
      data-size={size}
      data-block={block || undefined}
      disabled={loading || disabled}
      aria-busy={loading || undefined}
      onClick={(event) => {
        if (!quiet) {
          sfx.tap();
          hapticFeedback('tap');
        }
        onClick?.(event);
      }}
    >
      <span className={styles.face}>
        {loading ? (
          <span className={styles.ring} />
        ) : (
          icon && <span className={styles.icon}>{icon}</span>
        )}
        {children}
      </span>
    </button>
  );
}

/** A link that looks like a button. It works before the page's scripts have loaded. */
export function ButtonLink({
  href,
  variant = 'primary',
  size = 'md',
  block,
  children,
}: ButtonLook & { href: string; children: ReactNode }) {
  return (
    <a
      className={styles.button}
      href={href}
      data-variant={variant}
      data-size={size}
      data-block={block || undefined}
    >
      <span className={styles.face}>{children}</span>
    </a>
  );
}

type IconButtonProps = Omit<ComponentProps<'button'>, 'label'> & { label: string | undefined };

/**
 * A square button that shows only an icon. `label` is its accessible name and its tooltip;
 * undefined where the icon itself has a title.
 */
export function IconButton({ label, className, onClick, children, ...rest }: IconButtonProps) {
  return (
    <button
      type="button"
      {...rest}
      className={className ? `${styles.iconButton} ${className}` : styles.iconButton}
      // Also the accessible name, as the button has no text; an `aria-label` would be read as well.
      title={label}
      onClick={(event) => {
        hapticFeedback('tap');
        onClick?.(event);
      }}
    >
      {children}
    </button>
  );
}
