export const Quiz = {
  quizIconLobby: 'quiz_icon',
  toolTip: 'tool_tip',
  tooltipTitle: 'tooltip_text1',
  tooltipSubtxt: 'tooltip_text2',
  tooltipClose: 'tooltip_close',
} as const;
