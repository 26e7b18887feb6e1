namespace ZizedOzoziru.QoppGame;

/// <summary>Switches the cameras of the battle scene, and its light.</summary>
public class EnvironmentCameraController : Component
{
    public List<Transform> m_cameraTransList = new();

    /// <summary>Of the fog: its colour, and its share a metre.</summary>
    public Color air = Color.white;
    public float haze = 0.01f;

    /// <summary>What stands around, one after the other.</summary>
    public List<GameObject> seasons = new();

    /// <summary>So many levels are played in the same season, at the same hour of the day.</summary>
    const int LevelsAnHour = 6;

    /// <summary>After the evening in autumn: dusk in spring, and a clear winter night.</summary>
    static readonly (Color light, Color air, Color sky)[] laterHours =
    [
        (new(0.93f, 0.8f, 0.9f, 1), new(0.86f, 0.56f, 0.66f, 1), new(0.72f, 0.42f, 0.66f, 1)),
        (new(0.62f, 0.7f, 0.95f, 1), new(0.25f, 0.32f, 0.56f, 1), new(0.13f, 0.18f, 0.42f, 1)),
    ];

    public override void Awake()
    {
        m_cameraTransList = [.. GetComponentsInChildren<Camera>(true).Select(camera => camera.transform)];
        (Surroundings.fogColor, Surroundings.fogDensity) = (air, haze);
    }

    public void SetCameraVisible(bool visible) => m_cameraTransList.ForEach(camera => camera.gameObject.SetActive(visible));

    public void SetAmbientLight(float r, float g, float b) =>
        (Surroundings.ambientKind, Surroundings.ambientLight) = (AmbientKind.Color, new Color(r, g, b, 1));

    /// <summary>The later the level, the later the hour.</summary>
    internal void ShowHour(int level)
    {
        int hour = Math.Min((level - 1) / LevelsAnHour, laterHours.Length);
        seasons[hour].SetActive(true);
        if (hour == 0) return;
        (Color light, Color air, Color sky) = laterHours[hour - 1];
        SetAmbientLight(light.r, light.g, light.b);
        Surroundings.fogColor = air;
        foreach (Camera camera in GetComponentsInChildren<Camera>(true))
        {
            if (camera.sky == null) continue;
            // The other levels use the same one.
            camera.sky = new Material(camera.sky.shader);
            camera.sky.SetColor("_SkyTint", sky);
            camera.sky.SetColor("_GroundColor", air);
        }
    }
}
