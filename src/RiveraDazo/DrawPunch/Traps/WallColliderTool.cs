namespace DrawPunchEnter;

/// <summary>For whoever builds levels: shows and hides walls, and gives them bodies.</summary>
public class WallColliderTool : Component
{
    public void Hide() => SetShown(false);
    public void Show() => SetShown(true);

    void SetShown(bool isShown)
    {
        foreach (MeshRenderer part in GetComponentsInChildren<MeshRenderer>()) part.enabled = isShown;
    }

    public void AddRB()
    {
        foreach (MeshRenderer part in GetComponentsInChildren<MeshRenderer>(true)) Util.AddMissingComponent<Body>(part.gameObject).isKinematic = true;
    }
}
