namespace DrawBallWay;

/// <summary>Turns one stroke into a road. Where it grows too long, its tail goes.</summary>
public class LinePainter : Component
{
    const float SegmentSize = 0.15f;

    /// <summary>Under the clouds' ceiling, where obstacles hang too. A finger that is higher draws along this height, and one below the sea draws on its surface: no ball may roll half sunk below all obstacles.</summary>
    public const float Highest = 27;

    [NotStored] public BoundEvent OnBeginDrawEvent = new(), OnEndDrawEvent = new();
    [NotStored] public bool enabledDrawing;

    LineRenderer mLineRenderer;

    /// <summary>Wider and light, so that the road is seen before dark ground. It runs through the same points.</summary>
    LineRenderer edge;
    EdgeCollider2D mEdgeCollider;
    int mLinePointNum;
    Vector3[] mLinePointArr = new Vector3[32];
    float mCurLineLength;
    bool mIsDrawing;

    public override void Awake()
    {
        mLineRenderer = GetComponent<LineRenderer>();
        edge = transform.GetChild(0).GetComponent<LineRenderer>();
        edge.points = mLineRenderer.points;
        mEdgeCollider = GetComponent<EdgeCollider2D>();
    }

    public override void OnDestroy()
    {
        OnBeginDrawEvent.RemoveAllListeners();
        OnEndDrawEvent.RemoveAllListeners();
    }

    public override void Update()
    {
        if (!enabledDrawing || InGameUI.Instance == null) return;
        DrawingFrame frame = InGameUI.Instance.Drawing;
        bool isOver = frame.IsTouchOverFrame;
        if (isOver != mIsDrawing)
        {
            mIsDrawing = isOver;
            (isOver ? OnBeginDrawEvent : OnEndDrawEvent).Invoke();
        }
        if (!isOver) return;
        Vector3 finger = frame.GetWorldPosForPaint(Camera.main);
        AddTouchPos(finger with { y = Math.Clamp(finger.y, 0, Highest) });
    }

    /// <summary>Shows that it will not last: the next road takes its place.</summary>
    public void Fade()
    {
        const float Left = 0.45f;
        foreach (LineRenderer line in new[] { mLineRenderer, edge }) (line.startColor, line.endColor) = (line.startColor with { a = Left }, line.endColor with { a = Left });
    }

    float Length(int segment) => Vector3.Distance(mLinePointArr[segment], mLinePointArr[segment + 1]);

    public void AddTouchPos(Vector3 point)
    {
        LineManager manager = LevelEnter.Instance.LineMgr;
        int last = mLinePointNum - 1;
        // A finger that has not moved yet makes no road.
        if (last == 0 && point == mLinePointArr[0]) return;
        if (last >= 1 && Length(last - 1) <= manager.MinSegmentLength)
        {
            mCurLineLength -= Length(last - 1);
            mLinePointArr[last] = point;
            mCurLineLength += Length(last - 1);
        }
        else
        {
            if (mLinePointNum == mLinePointArr.Length) Array.Resize(ref mLinePointArr, mLinePointNum * 2);
            mLinePointArr[mLinePointNum++] = point;
            if (mLinePointNum > 1) mCurLineLength += Length(mLinePointNum - 2);
        }
        if (mLinePointNum >= 2 && mCurLineLength >= manager.MaxLineLength) Trim(mCurLineLength - manager.MaxLineLength);
        UpdateLineRenderer();
    }

    void Trim(float excess)
    {
        int gone = 0;
        while (gone < mLinePointNum - 2 && Length(gone) <= excess)
        {
            excess -= Length(gone);
            mCurLineLength -= Length(gone++);
        }
        mLinePointArr[gone] = Vector3.MoveTowards(mLinePointArr[gone], mLinePointArr[gone + 1], excess);
        mCurLineLength -= excess;
        mLinePointNum -= gone;
        Array.Copy(mLinePointArr, gone, mLinePointArr, 0, mLinePointNum);
    }

    public void UpdateLineRenderer()
    {
        Vector3[] road = LineSmoother.SmoothLine(mLinePointNum, mLinePointArr, SegmentSize);
        mLineRenderer.points.Clear();
        mLineRenderer.points.AddRange(road);
        mEdgeCollider.points = road.Select(p => new Vector2(p.x, p.y)).ToArray();
    }
}
