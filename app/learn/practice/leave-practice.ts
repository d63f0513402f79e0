import { navigate } from '../../ui/router';

/** Back to where practice is chosen. */
export const leavePractice = () => navigate('/practice', { replace: true });
