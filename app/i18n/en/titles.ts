// Written by scripts/write-outlines.ts

export const titles: Record<string, string[][]> = {
  "python": [["The basics","Your first program","Variables","Conditions","Loops"],["Data and functions","Lists and dictionaries","Functions","Strings","Errors"],["Modules, files and objects","Modules","Files","JSON","Classes and objects"],["Everyday Python","Lists in one line","Tuples and sets","Sorting","Dates and times"],["Going further","Flexible parameters","Your own exceptions","Generators","Decorators"]],
  "logic": [["Rules and conclusions","What comes next?","True or false","If … then","Euler diagrams"],["Choices, chances and riddles","How many ways?","Probability","Truth-tellers and liars","How to crack a riddle"],["Proofs and graphs","AND, OR, NOT","Invariants","The pigeonhole principle","Graphs and routes"]],
  "english-a2": [["Прошлое и планы","Вчерашний день: was и were","Что произошло: worked и went","Планы и прогнозы: going to и will","Прямо сейчас: is raining"],["На каждый день","Сравниваем: cheaper, better, the best","У врача","В поездке и в гостинице","В магазине: much, many, some, any","Что происходило в тот момент"]],
  "sat-math": [["Equations and lines","Linear equations","Systems of equations","Lines on a graph","Inequalities and absolute value"],["Powers, percents and shapes","Quadratic equations","Powers and growth","Percents and statistics","Triangles and circles"],["The harder topics","Quadratic functions","Circles and arcs","Probability from a table","Units and models"]],
};
