/*
 * Gives the side that a Seesaw holds in Dir.
 */
namespace DazidAzu;

public enum SeesawDir { Left, Right }
