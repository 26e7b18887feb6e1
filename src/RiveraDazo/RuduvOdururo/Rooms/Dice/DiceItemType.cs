namespace RuduvOdururoEnter;

/// <summary>Things on the dice board: the piece, a square, the start, the die and the flag at the start.</summary>
public enum DiceItemType { People, Cube, OriPoint, DiceGo, Flag }
