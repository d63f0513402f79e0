import { uzbekStarterCourse } from './starter';

export default uzbekStarterCourse('ru');
