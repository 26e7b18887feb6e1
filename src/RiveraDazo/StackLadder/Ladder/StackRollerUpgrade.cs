namespace StackLadderEnter;

/// <summary>What can be bought for good: blocks. Kept: the other one does nothing.</summary>
public enum StackRollerUpgrade { Stick, Offline }
