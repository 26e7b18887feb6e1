/*
 * Names four ways for a swipe and holds no logic.
 */
namespace PimzoParkInc;

public enum SwipeDirection { Left, Top, Right, Down }
