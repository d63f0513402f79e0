import { Award, ChevronRight, Crown, PenLine, Settings, UserPlus } from 'lucide-react';
import type { Profile } from '../../core/engine/account/profile';
import { useAppStore } from '../../core/store';
import { useI18n } from '../../core/text';
import { ListRow } from '../../ui/list-row';
import page from '../../ui/page.module.css';
import styles from './profile-links.module.css';

export function ProfileLinks({ profile }: { profile: Profile }) {
  const { t } = useI18n();
  const courses = useAppStore((state) => state.game.courses);
  const heroes = useAppStore((state) => state.game.heroes.length);
  const { ageGroup, role, school, author } = profile;
  const certificates = Object.values(courses).filter(({ exam }) => exam).length;
  const isAuthor = author === 'approved';

  const rows = [
    { to: '/certificates', Icon: Award, label: t('profile.certificates'), count: certificates },
    { to: '/heroes', Icon: Crown, label: t('profile.heroes'), count: heroes },
    ageGroup === 'adults' &&
      role === 'student' &&
      !school && {
        to: isAuthor ? '/studio' : '/become-author',
        Icon: PenLine,
        label: t(isAuthor ? 'author.myStudio' : 'author.title'),
        hint: t(
          author === 'pending' ? 'author.pending' : isAuthor ? 'studio.subtitle' : 'author.rowText',
        ),
      },
    ageGroup !== 'kids' && { to: '/invite', Icon: UserPlus, label: t('profile.invite') },
    { to: '/settings', Icon: Settings, label: t('profile.settings') },
  ];

  return (
    <nav className={page.card} aria-label={t('profile.title')}>
      {rows.map(
        (row) =>
          row && (
            <ListRow
              key={row.to}
              to={row.to}
              icon={<row.Icon size={22} aria-hidden="true" />}
              label={row.label}
              hint={row.hint}
            >
              {row.count !== undefined && <span className={styles.count}>{row.count}</span>}
              <ChevronRight size={20} aria-hidden="true" />
            </ListRow>
          ),
      )}
    </nav>
  );
}
