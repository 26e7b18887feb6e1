namespace ZoraVurEzororu;

/// <summary>What can be dragged from area to area.</summary>
public class CanDragGameObject : Component
{
    /// <summary>Of its pictures: on its place, as a partner of what is dragged, and dragged. The dark layer lies below the last two.</summary>
    protected const int AtRest = -6, Partner = 11, Dragged = 12;

    /// <summary>Where it may stand.</summary>
    public BoxAreaType boxAreaType;
    [NotStored] public Barracks barracks;
    [NotStored] public BoxArea currentInBoxArea;

    /// <summary>Not once it has been merged.</summary>
    [NotStored] public bool canDrag = true;

    protected static CanDragGameObject[] all => GandryCopy.level.GetComponentsInChildren<CanDragGameObject>();

    public override void Awake() => currentInBoxArea = GetComponentInParent<BoxArea>();

    public virtual void ChangeBoxArea(BoxArea area) => currentInBoxArea = area;
    public virtual void StartDrag() => SetOrder(Dragged);

    public virtual void EndDrag()
    {
        SetOrder(AtRest);
        foreach (CanDragGameObject other in all) other.SetOrder(AtRest);
    }

    public virtual bool IsShowTrashCan() => true;
    public virtual bool IsShowBlack() => true;

    protected void SetOrder(int order)
    {
        foreach (SpriteRenderer picture in GetComponentsInChildren<SpriteRenderer>(true)) picture.sortingOrder = order;
        foreach (Canvas canvas in GetComponentsInChildren<Canvas>(true)) canvas.sortingOrder = order;
    }
}
