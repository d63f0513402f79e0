import { russianStarterCourse } from './starter';

export default russianStarterCourse('uz');
