namespace Engine;

/// <summary>How fog grows with the distance.</summary>
public enum FogKind { Linear = 1, Exponential = 2, ExponentialSquared = 3 }
