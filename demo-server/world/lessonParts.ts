// Each lesson has one video and one quiz: their ids are its own, further on.
const QUIZ_IDS = 50_000;
const VIDEO_IDS = 100_000;
export const quizOf = (idlesson: number) => idlesson + QUIZ_IDS;
export const videoOf = (idlesson: number) => idlesson + VIDEO_IDS;
