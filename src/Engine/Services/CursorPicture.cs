namespace Engine;

/// <summary>What the mouse pointer looks like. Without a picture it is the system's own.</summary>
/// <param name="tip">The point that touches, in pixels from the picture's upper left corner.</param>
public readonly record struct CursorPicture(Picture picture, Vector2Int tip = default);
