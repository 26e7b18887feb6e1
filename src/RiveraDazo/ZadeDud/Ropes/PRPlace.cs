namespace RiveraDazo.ZadeDud;

/// <summary>A point of a level: how far a lunging fish looks.</summary>
public class PRPlace : MoveByGrid;
