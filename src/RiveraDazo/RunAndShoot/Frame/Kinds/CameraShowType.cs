/*
 * Tells two camera views apart; Map is 2, and 0 is neither.
 */
namespace RunAndShootEnter;

public enum CameraShowType { Main = 1, Map }
