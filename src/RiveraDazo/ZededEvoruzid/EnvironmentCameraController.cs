namespace ZizedOzoziru.QoppGame;

/// <summary>Switches the cameras of the battle scene, and its light.</summary>
public class EnvironmentCameraController : Component
{
    public List<Transform> m_cameraTransList = new();

    public override void Awake() => m_cameraTransList = [.. GetComponentsInChildren<Camera>(true).Select(camera => camera.transform)];

    public void SetCameraVisible(bool visible) => m_cameraTransList.ForEach(camera => camera.gameObject.SetActive(visible));

    public void SetAmbientLight(float r, float g, float b) => Surroundings.ambientLight = new Color(r, g, b, 1);
}
