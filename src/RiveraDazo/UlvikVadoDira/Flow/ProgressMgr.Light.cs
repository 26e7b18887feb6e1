/*
 * Swaps the global light, fog, shadow and sky settings for the game's own, and gives the old ones
 * back when the object is destroyed. BorrowLight saves each value in a Pre field before
 * overwriting it; a second call would save the game's own values as the old ones. In between,
 * TurnSky turns the borrowed sky a little with each call.
 */
namespace RiveraDazo.UlvikVadoDira;

public partial class ProgressMgr
{
    const int FineShadows = 2048;

    public float shadowDistance = 50;

    /// <summary>A slowly turning sky. Without one the client's stays.</summary>
    public Material skyBox;
    float skyRotation;
    Material skyBox2;

    Material ambientMatPre;
    AmbientKind ambientModePre;
    float reflectionIntensityPre, shadowDistancePre;
    bool fogPre, shadowsPre;
    Color ambientLightPre;
    int resolutionPre;

    void BorrowLight()
    {
        (ambientModePre, reflectionIntensityPre, ambientLightPre, fogPre) = (Surroundings.ambientKind, Surroundings.reflectionIntensity, Surroundings.ambientLight, Surroundings.fog);
        (Surroundings.fog, Surroundings.reflectionIntensity, Surroundings.ambientKind, Surroundings.ambientLight) = (false, 0.55f, AmbientKind.Color, new Color(0.75f, 0.82f, 0.86f));
        (shadowDistancePre, shadowsPre, resolutionPre) = (Quality.shadowDistance, Quality.shadows, Quality.shadowResolution);
        (Quality.shadowDistance, Quality.shadows, Quality.shadowResolution) = (shadowDistance, true, FineShadows);
        if (skyBox == null) return;
        // The rotation is written to this copy, so the material behind skyBox keeps its own.
        skyBox2 = Copy(skyBox);
        ambientMatPre = Surroundings.sky;
        Surroundings.sky = skyBox2;
    }

    void TurnSky()
    {
        if (skyBox2 == null) return;
        skyRotation += Clock.deltaTime;
        // It grows by one a second; 360.02 goes on as 0.02, without a visible jump.
        if (skyRotation > 360) skyRotation -= 360;
        skyBox2.SetFloat("_Rotation", skyRotation);
    }

    public override void OnDestroy()
    {
        if (skyBox != null) Surroundings.sky = ambientMatPre;
        (Surroundings.ambientKind, Surroundings.reflectionIntensity, Surroundings.ambientLight, Surroundings.fog) = (ambientModePre, reflectionIntensityPre, ambientLightPre, fogPre);
        (Quality.shadowDistance, Quality.shadows, Quality.shadowResolution) = (shadowDistancePre, shadowsPre, resolutionPre);
        base.OnDestroy();
        Tell("OnDestroy");
    }
}
