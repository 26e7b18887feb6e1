namespace Engine;

/// <summary>One moment of a finger in the scene.</summary>
/// <param name="touched">The object whose collider the finger met when it went down, or null.</param>
/// <param name="position">In picture pixels.</param>
/// <param name="delta">The movement since the last frame, in pixels.</param>
public readonly record struct TouchGesture(GameObject touched, Vector2 position, Vector2 delta);
