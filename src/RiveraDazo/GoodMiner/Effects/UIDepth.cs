namespace GoodMiner;

using Utility = Quenmoor.Utility;

/// <summary>Lifts an element, or the renderers below it, above others.</summary>
public class UIDepth : Component
{
    public int order = 100;
    public bool isUI;

    public override void Start()
    {
        if (isUI) Utility.SceneUI.SetOrder(gameObject, order);
        else
            foreach (Renderer renderer in GetComponentsInChildren<Renderer>()) renderer.sortingOrder = order;
    }
}
