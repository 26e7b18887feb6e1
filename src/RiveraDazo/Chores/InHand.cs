namespace Chores;

/// <summary>Something that a tool has only while it is the one in hand, such as the jet of the hose.</summary>
public class InHand : Component
{
    public GameObject shown;

    public override void LateUpdate() => shown.SetActive(GameManager.Instance.ToolInHand == gameObject);
}
