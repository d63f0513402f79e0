import { ArrowDown, ArrowUp, Trash2 } from 'lucide-react';
import { useI18n } from '../../core/text';
import { IconButton } from '../../ui/button';
import { focusMoved, removeItem } from './list-focus';

interface MoveButtonsProps {
  isFirst: boolean;
  isLast: boolean;
  onMove: (by: -1 | 1) => void;
}

/** Buttons that move the `data-item` around them, one place at a time. */
export function MoveButtons({ isFirst, isLast, onMove }: MoveButtonsProps) {
  const { t } = useI18n<'studio'>();
  const ways = [
    { by: -1, label: t('studio.up'), icon: ArrowUp, isEnd: isFirst },
    { by: 1, label: t('studio.down'), icon: ArrowDown, isEnd: isLast },
  ] as const;
  return ways.map(({ by, label, icon: Icon, isEnd }) => (
    <IconButton
      key={by}
      label={label}
      disabled={isEnd}
      data-move={by}
      onClick={(event) => {
        focusMoved(event.currentTarget, by);
        onMove(by);
      }}
    >
      <Icon size={18} aria-hidden="true" />
    </IconButton>
  ));
}

interface MoveToolsProps extends MoveButtonsProps {
  onDelete: () => void;
  canDelete?: boolean;
}

/** Icon buttons that move or delete a part of the course. */
export function MoveTools({ onDelete, canDelete = true, ...moving }: MoveToolsProps) {
  const { t } = useI18n();
  return (
    <>
      <MoveButtons {...moving} />
      <IconButton
        label={t('common.delete')}
        disabled={!canDelete}
        onClick={(event) => removeItem(event.currentTarget, onDelete)}
      >
        <Trash2 size={18} aria-hidden="true" />
      </IconButton>
    </>
  );
}
