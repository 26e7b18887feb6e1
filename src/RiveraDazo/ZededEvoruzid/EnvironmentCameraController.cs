namespace ZizedOzoziru.QoppGame;

/// <summary>Switches the cameras of the battle scene, and its light.</summary>
public class EnvironmentCameraController : Component
{
    public List<Transform> m_cameraTransList = new();

    /// <summary>Of the fog: its colour, and its share a metre.</summary>
    public Color air = Color.white;
    public float haze = 0.01f;

    public override void Awake()
    {
        m_cameraTransList = [.. GetComponentsInChildren<Camera>(true).Select(camera => camera.transform)];
        (Surroundings.fogColor, Surroundings.fogDensity) = (air, haze);
    }

    public void SetCameraVisible(bool visible) => m_cameraTransList.ForEach(camera => camera.gameObject.SetActive(visible));

    public void SetAmbientLight(float r, float g, float b) =>
        (Surroundings.ambientKind, Surroundings.ambientLight) = (AmbientKind.Color, new Color(r, g, b, 1));
}
