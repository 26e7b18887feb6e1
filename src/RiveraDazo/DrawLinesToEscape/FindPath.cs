namespace DrawLinesToEscape;

/// <summary>For who wants to hear that a way was found.</summary>
public delegate void FindPath();
