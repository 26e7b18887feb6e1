/*
 * Names two directions; Left is 0 and so the default.
 */
namespace PinBall;

public enum RotateDirection { Left, Right }
