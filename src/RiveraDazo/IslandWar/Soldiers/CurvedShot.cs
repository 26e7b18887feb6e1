namespace IslandVaz;

/// <summary>Something that flies along a curve and does its work where that ends.</summary>
public abstract class CurvedShot : Component
{
    protected CurveWalker mWalker;

    public override void Awake()
    {
        mWalker = GetComponent<CurveWalker>();
        mWalker.points.Insert(0, default);
        mWalker.points.Insert(1, default);
        mWalker.completed += OnFireComplete;
    }

    protected void Fly(CurveWalker.Point start, CurveWalker.Point end)
    {
        (mWalker.points[0], mWalker.points[1]) = (start, end);
        mWalker.Play();
    }

    public abstract void OnFireComplete();

    public override void OnDestroy() => mWalker.completed -= OnFireComplete;
}
