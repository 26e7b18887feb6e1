/*
 * Names the stages of a car's way out, as FinishSnap holds them.
 */
namespace PimzoParkInc;

public enum FinishStage { WAITING, MOVING_IN_PARKING, ROTATING, FINISHING }
