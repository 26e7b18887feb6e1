namespace Engine;

/// <summary>A character in the texture of its font.</summary>
/// <param name="place">In pixels around the pen on the base line, y upwards.</param>
/// <param name="uv">Its part of the texture.</param>
readonly record struct GlyphPicture(Rect place, Rect uv)
{
    public bool isEmpty => place.width == 0;
}
