/*
 * Names the two sideways directions; RightToLeft is the default value, 0.
 */
namespace ThePuppyDeteclive;

public enum RollingDirection { RightToLeft, LeftToRight }
