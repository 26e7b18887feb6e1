namespace DazidAzu;

/// <summary>The scenery, for one lane and for two.</summary>
public class EnvironmentMgr : Component
{
    public GameObject SkySingle, SkyDouble;

    /// <param name="sky">Two lanes.</param>
    public void ShowSky(bool sky)
    {
        SkySingle.SetActive(false);
        SkyDouble.SetActive(false);
        (sky ? SkyDouble : SkySingle).SetActive(true);
    }
}
