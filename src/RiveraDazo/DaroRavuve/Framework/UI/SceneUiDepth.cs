namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>Gives everything that is drawn on its object and below the same sorting order.</summary>
public class SceneUiDepth : Component
{
    public int order;

    /// <summary>Kept for the templates that fill it.</summary>
    public bool isUI = true;

    public override void Start()
    {
        foreach (Renderer renderer in GetComponentsInChildren<Renderer>()) renderer.sortingOrder = order;
    }
}
