/*
 * Names the arm that Punch, PunchNotDown and PunchDown move.
 */
namespace DrawPunchEnter;

public enum PunchType { Left, Right }
