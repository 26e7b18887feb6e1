namespace RiveraDazo.LasterOverload;

/// <summary>Splits a beam in two: it is open below, above and to the right. It goes on shining while it turns.</summary>
public class Divider : EmittingNode
{
    bool linking0;

    /// <summary>It sends beams on. One that meets its closed side ends there.</summary>
    public bool Splitting { get; private set; }

    public override void PreUpdateInternal(ref GameData gameData) => linking0 = false;

    public override Link OnLinked(Direction linkDir, List<Link> linkers, BaseNode node, float factor, ref GameData gameData)
    {
        ShowTip(ref gameData);
        Link link = base.OnLinked(linkDir, linkers, node, factor, ref gameData);
        Direction face = DirectionUtil.EntryFace(tUp, linkDir);
        if (factor != 1 || linking0 || face == Direction.Left) return link;
        linking0 = true;
        Emit(face == Direction.Up ? tRight : tUp, linkers, ref gameData);
        Emit(face == Direction.Down ? tRight : -tUp, linkers, ref gameData);
        return link;
    }

    public override void LateUpdateInternal(ref GameData gameData)
    {
        base.LateUpdateInternal(ref gameData);
        Splitting = linking0;
    }

    protected override Vector3 FreeEndStart(Vector3 end) => transform.position;
}
