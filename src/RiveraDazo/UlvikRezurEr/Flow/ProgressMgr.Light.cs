namespace RiveraDazo.UlvikRezurEr;

// The client gives its own light back when the game closes.
public partial class ProgressMgr
{
    const int FineShadows = 2048;

    public float shadowDistance = 50;

    /// <summary>A slowly turning sky. Without one the client's stays.</summary>
    public Material skyBox;
    Material skyBox2;
    float skyRotation;

    void BorrowLight()
    {
        (Surroundings.fog, Surroundings.reflectionIntensity, Surroundings.ambientKind, Surroundings.ambientLight) = (false, 0.55f, AmbientKind.Color, new Color(0.75f, 0.82f, 0.86f));
        (Quality.shadowDistance, Quality.shadows, Quality.shadowResolution) = (shadowDistance, true, FineShadows);
        if (skyBox != null) Surroundings.sky = skyBox2 = Copy(skyBox);
    }

    void TurnSky()
    {
        if (skyBox2 == null) return;
        skyRotation += Clock.deltaTime;
        if (skyRotation > 360) skyRotation -= 360;
        skyBox2.SetFloat("_Rotation", skyRotation);
    }
}
