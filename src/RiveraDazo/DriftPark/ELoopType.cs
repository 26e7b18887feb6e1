/*
 * Names two ways to repeat; an unset field means BackAndForth, the zero value.
 */
namespace DriftPark;

public enum ELoopType { BackAndForth, Restart }
