/// <summary>Smooth edges.</summary>
public enum eAAToggle { Off, On }
