namespace Engine;

/// <summary>Where content stands in a bigger space, from the upper left to the lower right.</summary>
public enum Alignment { UpperLeft, UpperCenter, UpperRight, MiddleLeft, MiddleCenter, MiddleRight, LowerLeft, LowerCenter, LowerRight }
