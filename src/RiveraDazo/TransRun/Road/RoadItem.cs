using static TransRun.GameDefine;

namespace TransRun;

/// <summary>A piece of the road, or a part of one.</summary>
public class RoadItem : Component
{
    public ERoadType mRoadType;

    /// <summary>Where the next piece begins.</summary>
    public Transform mNextPointTrans;

    /// <summary>Where a block may stand; none on pieces that take no block.</summary>
    public Transform mBlockTrans;

    /// <summary>What a plane has to clear, above the piece's own place.</summary>
    public float mTopY;

    /// <summary>The step after this piece, in metres.</summary>
    public float NextOffsetHeight { get; set; }

    public Vector3 NextPoint => mNextPointTrans.position;
    public Vector3 BlockPoint => mBlockTrans.position;
    public bool IsEnableBlock => mBlockTrans != null;
    public ERoadType CurRoadType => mRoadType;
    public float TopY => mTopY;
}
