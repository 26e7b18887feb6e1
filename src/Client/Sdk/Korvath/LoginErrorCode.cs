namespace Korvath;

/// <summary>What a login tells the scripts; 0 is success.</summary>
public enum LoginErrorCode { Cancel = 1, Error = 2 }
