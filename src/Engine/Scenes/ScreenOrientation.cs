namespace Engine;

/// <summary>How a phone is held, in the numbers that scripts know.</summary>
public enum ScreenOrientation { Portrait = 1, LandscapeLeft = 3, LandscapeRight = 4 }
