/// <summary>Effects over the finished picture.</summary>
public enum ePPToggle { Off, On }
