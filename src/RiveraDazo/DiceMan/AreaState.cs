namespace DiceMan;

/// <summary>A half of the arena. They meet at the board.</summary>
public enum AreaState { Null, PlayerArea, AIArea }
