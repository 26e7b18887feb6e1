namespace Ostrel.UI;

/// <summary>Switches the interface's camera on while a <see cref="ChildCountChecker"/> tells of something to show.</summary>
[ScriptSlots]
public class CanvasWithMeshChecker : Component
{
    public GameObject m_UICamera;

    public void OnHasExtraChild(bool hasExtraChild) => m_UICamera.SetActive(hasExtraChild);
}
