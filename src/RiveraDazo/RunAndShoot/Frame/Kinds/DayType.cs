namespace RunAndShootEnter;

/// <summary>Days of a week of sign-ins.</summary>
public enum DayType { One = 1, Two, Three, Four, Five, Six, Seven }
