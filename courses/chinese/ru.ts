import { chineseStarterCourse } from './starter';

export default chineseStarterCourse('ru');
