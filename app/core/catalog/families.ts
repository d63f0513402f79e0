// Every finished course or family of courses, a line each.
export { finance } from '../../../courses/finance/loaders';
export { ladder } from '../../../courses/ladder/loaders';
export { python } from '../../../courses/programming/python/loaders';
export { satMath } from '../../../courses/sat/sat-math/loaders';
export { logic } from '../../../courses/logic/loaders';
export { satRw } from '../../../courses/sat/sat-rw/loaders';
export { security } from '../../../courses/security/loaders';
export { web } from '../../../courses/programming/web/loaders';
export { kids } from '../../../courses/kids/loaders';
export { git } from '../../../courses/git/loaders';
export { excel } from '../../../courses/excel/loaders';
export { analytics } from '../../../courses/analytics/loaders';
export { ai } from '../../../courses/ai/loaders';
export { smm } from '../../../courses/marketing/smm/loaders';
export { marketing } from '../../../courses/marketing/marketing/loaders';
export { design } from '../../../courses/design/loaders';
export { ads } from '../../../courses/advertising/ads/loaders';
