namespace SwordCutRun;

/// <summary>The light and the air of a level.</summary>
public class Land : Component
{
    public Material sky;

    /// <summary>Lies over everything far away.</summary>
    public Color mist = Color.white;

    /// <summary>Metres at which it begins and hides everything.</summary>
    public float from = 35, to = 105;

    public override void OnEnable()
    {
        (Surroundings.sky, Surroundings.fog, Surroundings.fogKind) = (sky, true, FogKind.Linear);
        (Surroundings.fogColor, Surroundings.fogStart, Surroundings.fogEnd) = (mist, from, to);
    }
}
