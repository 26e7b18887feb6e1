/// <summary>
/// Picks the frame rate in CustomQualitySettings.Apply: High means 45, the others 30.
/// </summary>
public enum eFrameRate { SavePower, Medium, High }
