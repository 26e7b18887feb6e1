namespace GoodMiner;

/// <summary>Lifts an element, or the renderers below it, above others.</summary>
public class UIDepth : Component
{
    public int order = 100;
    public bool isUI;

    public override void Start()
    {
        if (!isUI)
        {
            foreach (Renderer renderer in GetComponentsInChildren<Renderer>()) renderer.sortingOrder = order;
            return;
        }
        Canvas canvas = TryGetComponent(out Canvas found) ? found : gameObject.AddComponent<Canvas>();
        canvas.overrideSorting = true;
        canvas.sortingOrder = order;
    }
}
