/*
 * Sets linear fog when it wakes, and switches between two sceneries as DazidAzuMgr asks: the
 * single one at first, the double one where a rival runs.
 */
namespace DazidAzu;

/// <summary>The scenery, for one lane and for two.</summary>
public class EnvironmentMgr : Component
{
    public GameObject SkySingle, SkyDouble;

    public override void Awake()
    {
        Surroundings.fog = true;
        Surroundings.fogKind = FogKind.Linear;
        (Surroundings.fogColor, Surroundings.fogStart, Surroundings.fogEnd) = (new Color(0.56f, 0.83f, 0.97f), 90, 620);
    }

    /// <param name="sky">Two lanes.</param>
    public void ShowSky(bool sky)
    {
        // Both go off first, so one is left whichever was on.
        SkySingle.SetActive(false);
        SkyDouble.SetActive(false);
        (sky ? SkyDouble : SkySingle).SetActive(true);
    }
}
