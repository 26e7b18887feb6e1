/*
 * Reflects on both sides, with a mark and a timer for each, so one side can be lit for long while
 * the other has just begun. PreUpdateInternal clears the marks, OnLinked picks the side and
 * LateUpdateInternal moves the timers on.
 */
namespace RiveraDazo.LasterOverload;

/// <summary>A mirror with two sides, each for one beam a frame.</summary>
public class DoubleCorner : RotationNode
{
    /// <summary>The side towards up and right sends a beam, and the one towards down and left.</summary>
    bool pLinked, nLinked;
    public float EmitTime = 0.12f;
    float emitTimer0, emitTimer1;

    public override void PreUpdateInternal(ref GameData gameData) => pLinked = nLinked = false;

    public override Link OnLinked(Direction linkDir, List<Link> linkers, BaseNode node, float factor, ref GameData gameData)
    {
        Link link = base.OnLinked(linkDir, linkers, node, factor, ref gameData);
        if (factor < 1 || Rotating) return link;
        Direction face = DirectionUtil.EntryFace(transform.up, linkDir);
        // With the node upright, a beam travelling down enters at Up and leaves to the right; one
        // travelling up enters at Down and leaves to the left.
        if (face is Direction.Up or Direction.Right) Reflect(ref pLinked, emitTimer0, face == Direction.Up ? transform.right : transform.up, linkers, ref gameData);
        else Reflect(ref nLinked, emitTimer1, face == Direction.Down ? -transform.right : -transform.up, linkers, ref gameData);
        return link;
    }

    void Reflect(ref bool linked, float timer, Vector3 way, List<Link> linkers, ref GameData gameData)
    {
        if (linked) return;
        // Marked before Send, so a beam led back to this side stops here.
        linked = true;
        Send(way, Maths.Clamp01(timer / EmitTime), linkers, ref gameData);
    }

    public override void LateUpdateInternal(ref GameData gameData)
    {
        emitTimer0 = pLinked ? emitTimer0 + gameData.deltaTime : 0;
        emitTimer1 = nLinked ? emitTimer1 + gameData.deltaTime : 0;
    }
}
