/*
 * Turns a full beam by a right angle, once a frame. OnLinked sends it on with a strength taken
 * from emitTimer, which LateUpdateInternal raises while light arrives and zeroes otherwise. After
 * 0.03 of the 0.12 seconds the factor is 0.25, and the next mirror passes nothing on until it is
 * 1.
 */
namespace RiveraDazo.LasterOverload;

/// <summary>A mirror: what comes in from above leaves to the right, and the other way round. Its back is red.</summary>
public class Corner : HintedNode
{
    bool reflecting, previousReflecting;
    public float EmitTime = 0.12f;
    float emitTimer;

    public bool PreviousReflecting => previousReflecting;

    public override void PreUpdateInternal(ref GameData gameData) => reflecting = false;

    public override Link OnLinked(Direction linkDir, List<Link> linkers, BaseNode node, float factor, ref GameData gameData)
    {
        ShowTip(ref gameData);
        Link link = base.OnLinked(linkDir, linkers, node, factor, ref gameData);
        if (Rotating || reflecting || factor != 1) return link;
        Direction face = DirectionUtil.EntryFace(transform.up, linkDir);
        if (face is not (Direction.Up or Direction.Right)) return link;
        // Set before Send, so a beam that finds its way back here ends instead of going round for
        // ever.
        reflecting = true;
        Send(face == Direction.Up ? transform.right : transform.up, Maths.Clamp01(emitTimer / EmitTime), linkers, ref gameData);
        return link;
    }

    public override void LateUpdateInternal(ref GameData gameData)
    {
        emitTimer = reflecting ? emitTimer + gameData.deltaTime : 0;
        previousReflecting = reflecting;
    }
}
