namespace SeparateAnimals;

/// <summary>What becomes of a length that is no whole number of pieces.</summary>
public enum LineOverflowMode { Round, Shrink, Extend }
