using RiveraDazo.Kelbrin.Refer;

namespace RiveraDazo.Kelbrin;

/// <summary>A placed object as a record.</summary>
[Serializable]
public class VorqLevelObjectData
{
    public VorqReferObject refer = new();

    /// <summary>Of the group that it stands in; empty without one.</summary>
    public string groupType = "";
    public bool isActive;

    /// <summary>In the world.</summary>
    public Vector3 pos;
    public Rotation rota;

    /// <summary>Its own, below its parent.</summary>
    public Vector3 scale;
    public string objTag = "";
}
