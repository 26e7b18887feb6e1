namespace Engine;

/// <summary>One closed line of a <see cref="PolygonCollider2D"/>.</summary>
[Serializable]
public sealed class PolygonPath
{
    public Vector2[] points;
}
