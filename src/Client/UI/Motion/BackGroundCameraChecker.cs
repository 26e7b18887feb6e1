namespace Ostrel.UI;

/// <summary>Switches a background camera on whenever there is no main camera. Begins with the first change of the scene.</summary>
[ScriptSlots]
public class BackGroundCameraChecker : Component
{
    /// <summary>The background camera.</summary>
    public Camera m_SolidCamera;

    bool m_SolidCameraAcitve, m_bStart;
    Camera m_MainCamera;

    public override void Start()
    {
        m_SolidCameraAcitve = true;
        Scenes.sceneLoaded += SceneChanged;
    }

    void SceneChanged(Scene scene, SceneMode mode)
    {
        if (mode != SceneMode.Single) return;
        m_bStart = true;
        Scenes.sceneLoaded -= SceneChanged;
    }

    public override void OnDestroy() => Scenes.sceneLoaded -= SceneChanged;

    public override void Update()
    {
        if (!m_bStart) return;
        if (m_MainCamera == null) m_MainCamera = Camera.main;
        bool needed = m_MainCamera == null || !m_MainCamera.gameObject.activeInHierarchy;
        if (needed == m_SolidCameraAcitve) return;
        m_SolidCamera.gameObject.SetActive(needed);
        m_SolidCameraAcitve = needed;
    }
}
