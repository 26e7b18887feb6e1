/*
 * Copies one sorting order and layer onto the SpriteMesh components that GetComponentsInChildren
 * finds, on Awake and whenever either value is set through its property; a picture added later
 * keeps its own values until the next such pass.
 */
namespace Engine;

/// <summary>Sorts all pictures of a flat figure together, by passing its values down to them.</summary>
public sealed class SpriteMeshCombiner : Component
{
    [Stored("sortingOrder")] int _sortingOrder;
    [Stored("sortingLayer")] string _sortingLayer = "Default";

    public int sortingOrder
    {
        get => _sortingOrder;
        set { _sortingOrder = value; PassDown(); }
    }

    public int sortingLayerID
    {
        get => SortingLayers.Number(_sortingLayer);
        set { _sortingLayer = SortingLayers.Name(value); PassDown(); }
    }

    public override void Awake() => PassDown();

    void PassDown()
    {
        foreach (SpriteMesh one in GetComponentsInChildren<SpriteMesh>(true))
        {
            one.sortingOrder = _sortingOrder;
            one.sortingLayerName = _sortingLayer;
        }
    }
}
