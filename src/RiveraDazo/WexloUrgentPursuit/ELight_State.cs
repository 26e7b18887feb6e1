/*
 * Phases of a light; Red and RedBlink both close its point.
 */
namespace WexloUrgentPursuit;

public enum ELight_State { Green, Red, Yellow, RedBlink }
