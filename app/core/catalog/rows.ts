import { ads } from '../../../courses/advertising/ads/about';
import { target } from '../../../courses/advertising/target/about';
import { ai } from '../../../courses/ai/about';
import { analytics } from '../../../courses/analytics/about';
import { arabic } from '../../../courses/arabic/about';
import { chinese } from '../../../courses/chinese/about';
import { design } from '../../../courses/design/about';
import { english } from '../../../courses/english/about';
import { excel } from '../../../courses/excel/about';
import { finance } from '../../../courses/finance/about';
import { git } from '../../../courses/git/about';
import { kids } from '../../../courses/kids/about';
import {
  chineseLevels,
  englishLevels,
  russianLevels,
  uzbekLevels,
} from '../../../courses/ladder/about';
import { logic } from '../../../courses/logic/about';
import { marketing } from '../../../courses/marketing/marketing/about';
import { smm } from '../../../courses/marketing/smm/about';
import { python } from '../../../courses/programming/python/about';
import { web } from '../../../courses/programming/web/about';
import { russian } from '../../../courses/russian/about';
import { satMath } from '../../../courses/sat/sat-math/about';
import { satRw } from '../../../courses/sat/sat-rw/about';
import { security } from '../../../courses/security/about';
import { uzbek } from '../../../courses/uzbek/about';
import { type CatalogRow, levelRows } from '../../content/catalog-row';

const baseCatalog: readonly CatalogRow[] = [
  python,
  web,
  git,
  security,
  ai,
  analytics,
  excel,
  design,
  marketing,
  smm,
  target,
  ads,
  logic,
  finance,
  kids,
  english,
  satMath,
  satRw,
  chinese,
  uzbek,
  russian,
  arabic,
];

const ladderCourses = [englishLevels, chineseLevels, uzbekLevels, russianLevels].flatMap(levelRows);

/** The levels of a language follow its starter course. */
function withLadder(rows: readonly CatalogRow[]): CatalogRow[] {
  return rows.flatMap((row) =>
    row.level?.cefr === 'A1'
      ? [row, ...ladderCourses.filter(({ track }) => track === row.track)]
      : [row],
  );
}

export const catalogRows: readonly CatalogRow[] = withLadder(baseCatalog);
