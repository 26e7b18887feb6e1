namespace Engine;

/// <summary>The control beside it hears all fingers, not just the first one: for a stick and buttons that are held at once.</summary>
public sealed class FurtherFingers : Component;
