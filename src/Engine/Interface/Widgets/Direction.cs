namespace Engine;

/// <summary>Where the value of a slider or scrollbar grows to.</summary>
public enum Direction { LeftToRight, RightToLeft, BottomToTop, TopToBottom }
