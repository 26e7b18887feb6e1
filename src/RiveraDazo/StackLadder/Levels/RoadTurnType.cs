/*
 * Says which way a road bends; each drawn level starts from Line.
 */
namespace StackLadderEnter;

public enum RoadTurnType { Line, Left, Right }
