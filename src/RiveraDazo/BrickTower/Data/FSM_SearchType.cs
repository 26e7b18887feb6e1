namespace BrickTower;

/// <summary>Where a bot looks for its next brick.</summary>
public enum FSM_SearchType { ran, backward, forward, left, right }
