export enum milestoneStatus {
  UPCOMING = 1,
  ONGOING,
  EXTENDED_EXPIRY,
  COMPLETED,
  EXPIRED,
}

/** What fills the progress bar: one segment for each event, or an amount. */
export enum qualificatnCriteriaType {
  EVENT_OCCURANCE = 1,
  SUM_OF_AMNT,
}

/** The collapsible rows of a chain's card: completed milestones on top, upcoming ones below. */
export enum accordianType {
  top = 1,
  bottom,
}

export enum streakStatus {
  STREAK_IN_PROGRESS,
  Streak_Broken,
}

/** Keys of a rewards map. */
export enum rewardsEnum {
  CASH = '1',
  BONUSCASH = '2',
}

export enum listType {
  ACTIVE,
  PAST,
}

/** Direction of the last drag of a list. */
export enum animationDirection {
  down,
  up,
}
