namespace RunAndShootEnter;

/// <summary>The number is also that of its improvements.</summary>
public enum GunGradeType { White = 1, Blue, Violet, Orange }
