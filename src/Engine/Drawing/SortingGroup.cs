namespace Engine;

/// <summary>Everything below is drawn as one unit, sorted among itself.</summary>
public sealed class SortingGroup : Component
{
    internal static readonly List<SortingGroup> working = new();

    internal readonly DrawUnits opaque = new(), rest = new();

    [Stored("sortingLayer")] string _sortingLayer = "Default";
    public int sortingOrder;

    public string sortingLayerName { get => _sortingLayer; set => _sortingLayer = value; }
    public int sortingLayerID { get => SortingLayers.Number(_sortingLayer); set => _sortingLayer = SortingLayers.Name(value); }

    public override void OnEnable() => working.Add(this);
    public override void OnDisable() => working.Remove(this);

    /// <summary>The nearest working group at or above a place, or null.</summary>
    internal static SortingGroup Above(Transform t)
    {
        for (; t is not null; t = t._parent)
            foreach (Component part in t.holder.parts)
                if (part is SortingGroup { live: true } group) return group;
        return null;
    }
}
