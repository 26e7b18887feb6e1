namespace Engine;

/// <summary>A touch of two solid flat colliders, told from the receiver's side.</summary>
public sealed class Collision2D;
