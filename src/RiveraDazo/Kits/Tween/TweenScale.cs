/*
 * Leads the local scale through PlaceTween and, inside a horizontal row, rebuilds that row's
 * layout after each written value.
 */
namespace RiveraDazo.Kits.Tweening;

/// <summary>The local scale. Neighbours in a row make room.</summary>
public class TweenScale : PlaceTween
{
    public bool startState;

    Rectangle layoutGroup;

    // Kept: the shown side has no depth.
    public TweenScale() => valueIn = new Vector3(1, 1, 0);

    public Vector3 OriginScale => first;

    protected override Vector3 current { get => transform.localScale; set => transform.localScale = value; }
    protected override bool endSetsState => false;
    /// <summary>
    /// On the way out an inactive object is not switched on.
    /// </summary>
    protected override bool AppearsFor(bool shown) => shown;

    public override void Awake()
    {
        // The row must be found before ForceSetState below, whose SetValue already rebuilds it.
        if (transform is Rectangle && transform.parent is Rectangle row && row.gameObject.TryGetComponent(out HorizontalLayout _)) layoutGroup = row;
        ForceSetState(startState);
    }

    public override void SetValue(Vector3 value)
    {
        base.SetValue(value);
        if (layoutGroup != null) Layout.Rebuild(layoutGroup);
    }
}
