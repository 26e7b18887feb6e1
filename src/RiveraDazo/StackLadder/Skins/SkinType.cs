namespace StackLadderEnter;

/// <summary>The ladder's wheels, or its rider.</summary>
public enum SkinType { Item = 1, Player = 2 }
