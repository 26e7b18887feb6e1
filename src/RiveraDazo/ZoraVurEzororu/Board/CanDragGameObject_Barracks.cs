namespace ZoraVurEzororu;

public class CanDragGameObject_Barracks : CanDragGameObject
{
    /// <summary>Those that it can be merged with stay bright.</summary>
    public override void StartDrag()
    {
        foreach (CanDragGameObject other in all)
            if (other.barracks != null) ((CanDragGameObject_Barracks)other).SetOrder(other.barracks.IsLike(barracks) ? Partner : AtRest);
        base.StartDrag();
    }
}
