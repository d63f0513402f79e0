// Every finished course or family of courses, a line each.
export { ladder } from '../../../courses/ladder/loaders';
export { python } from '../../../courses/programming/python/loaders';
export { satMath } from '../../../courses/sat/sat-math/loaders';
export { logic } from '../../../courses/logic/loaders';
