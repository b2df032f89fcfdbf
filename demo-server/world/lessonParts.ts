// The ids of a lesson's quiz and video are the lesson's own plus an offset.
const QUIZ_IDS = 50_000;
const VIDEO_IDS = 100_000;
export const quizOf = (idlesson: number) => idlesson + QUIZ_IDS;
export const videoOf = (idlesson: number) => idlesson + VIDEO_IDS;
