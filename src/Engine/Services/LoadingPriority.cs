namespace Engine;

/// <summary>How eagerly loads in the background take their turn.</summary>
public enum LoadingPriority { Low, BelowNormal, Normal, High = 4 }
