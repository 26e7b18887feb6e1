namespace Engine;

/// <summary>A touch of two solid colliders, told from the receiver's side.</summary>
public sealed class Collision;
