namespace ProtectSheeps;

/// <summary>The answer to a search.</summary>
public class WolfPath
{
    /// <summary>No target can be reached.</summary>
    public bool error;
    public string errorLog = "";

    /// <summary>It was asked for the ways to several targets.</summary>
    public bool hasManyTargets;

    /// <summary>The shortest of the ways; with an error, as near as one gets.</summary>
    public List<Vector3> points = new();
}
