namespace RiveraDazo.LasterOverload;

/// <summary>A node with a beam of its own on each side. While it turns, the beams stay where they were.</summary>
public abstract class EmittingNode : HintedNode
{
    /// <summary>Seconds in which a beam reaches its end.</summary>
    public float EmitTime = 0.12f;

    // By DirectionToIndex.
    readonly float[] emitTimers = new float[4];
    readonly bool[] emiting = new bool[4];
    protected Vector3 tRight = Vector3.right, tUp = Vector3.up;

    public override void UpdateInternal(ref GameData gameData)
    {
        base.UpdateInternal(ref gameData);
        if (!Rotating) (tRight, tUp) = (transform.right, transform.up);
    }

    protected void Emit(Vector3 way, List<Link> linkers, ref GameData gameData)
    {
        int side = DirectionUtil.DirectionToIndex(DirectionUtil.GetApproximateDirection(way));
        Send(way, Maths.Clamp01(emitTimers[side] / EmitTime), linkers, ref gameData);
        emiting[side] = true;
    }

    public override void LateUpdateInternal(ref GameData gameData)
    {
        for (int i = 0; i < emitTimers.Length; i++)
        {
            emitTimers[i] = emiting[i] ? emitTimers[i] + gameData.deltaTime : 0;
            emiting[i] = false;
        }
    }
}
