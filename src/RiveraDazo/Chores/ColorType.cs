namespace Chores;

/// <summary>Which of a pixel's two colours: the real one is what the texture shows.</summary>
public enum ColorType { Render, Real }
