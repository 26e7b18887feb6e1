namespace SeparateAnimals;

/// <summary>What the rope is made of and where it runs. Its pieces are its children; <see cref="CreateRope"/> makes them.</summary>
public class Rope : Component
{
    /// <summary>The height of the first one is the length of all pieces.</summary>
    public SpriteRenderer[] SegmentsPrefabs = [];
    public SegmentSelectionMode SegmentsMode;
    public LineOverflowMode OverflowMode;
    public bool useBendLimit;

    /// <summary>In degrees, to either side.</summary>
    public float bendLimit = 180;

    /// <summary>Whether an end hangs on whatever lies at its point, or on the world.</summary>
    public bool HangFirstSegment = true, HangLastSegment = true;
    public Vector2 FirstSegmentConnectionAnchor, LastSegmentConnectionAnchor;

    /// <summary>Adds so much to each piece, as a share of its height.</summary>
    public float overlapFactor;
    public List<Vector3> nodes = [new(-3, 0, 0), new(3, 0, 0)];
    public bool WithPhysics = true;
    public LRRope mLeftRope, mRightRope;

    public void StartMove()
    {
        mLeftRope.startMove();
        mRightRope.startMove();
    }
}
