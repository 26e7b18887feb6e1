namespace Ostrel.UI;

/// <summary>Sets the sorting order of everything that is drawn below it, for effects between interface elements.</summary>
[ScriptSlots]
public class ParticalOrder : Component
{
    public int order;

    /// <summary>Adds the order to each renderer's own one.</summary>
    public bool useIncrement;

    int[] m_originalOrder;

    public void SetOrder(int order)
    {
        this.order = order;
        ApplyOrder();
    }

    public void SetUseIncrement(bool useIncrement) => this.useIncrement = useIncrement;

    public void ApplyOrder()
    {
        // A canvas is drawn too, but sorts by itself.
        Renderer[] renderers = Array.FindAll(GetComponentsInChildren<Renderer>(), r => r is not Canvas);
        if (renderers.Length > 0) m_originalOrder ??= Array.ConvertAll(renderers, r => r.sortingOrder);
        for (int i = 0; i < renderers.Length; i++)
            renderers[i].sortingOrder = order + (useIncrement && i < m_originalOrder.Length ? m_originalOrder[i] : 0);
    }
}
