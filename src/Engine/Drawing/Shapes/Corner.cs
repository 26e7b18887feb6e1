namespace Engine;

/// <summary>A corner of a drawn line and the radius that it is rounded with.</summary>
readonly record struct Corner(float x, float y, float round = 0)
{
    public Vector2 point => new(x, y);
}
