namespace Ostrel.Battle;

/// <summary>Where a bubble fits. A template suits a place when they share a corner.</summary>
[Flags]
public enum BubbleStyle { TopLeft = 1, TopRight = 2, BottomLeft = 4, BottomRight = 8 }
