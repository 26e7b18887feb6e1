/// <summary>
/// Chooses in CustomQualitySettings.Apply whether shadows are drawn, how far they reach and whether
/// they are soft.
/// </summary>
public enum eShadowsQuality { Disabled, Low, Medium, High }
