namespace Engine;

/// <summary>Who walks on a mesh: what it fits through and what it climbs.</summary>
struct WalkSettings
{
    public float radius, height, step;
    /// <summary>In degrees.</summary>
    public float slope;
}
