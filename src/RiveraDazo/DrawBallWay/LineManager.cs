namespace DrawBallWay;

/// <summary>One road to ride on, and one painter that waits for the next stroke.</summary>
public class LineManager : Component
{
    /// <summary>Seconds that the old road stays when a new one begins.</summary>
    const float Stay = 0.2f;

    public GameObject LinePrefab;
    [Stored("mMinSegmentLength")] float mMinSegmentLength = 1;
    [Stored("mMaxLineLength")] float mMaxLineLength = 20;
    LinePainter mCurLine, mLastLine;

    public float MinSegmentLength => mMinSegmentLength;
    public float MaxLineLength => mMaxLineLength;

    public void SpawnNewLine()
    {
        mCurLine = Copy(LinePrefab, transform).GetComponent<LinePainter>();
        mCurLine.OnBeginDrawEvent.AddListener(OnBeginDrawEvent);
        mCurLine.OnEndDrawEvent.AddListener(OnEndDrawEvent);
        mCurLine.enabledDrawing = true;
    }

    public void OnBeginDrawEvent()
    {
        LevelEnter.Instance.CheckGameStart();
        ClearLastLine();
    }

    public void OnEndDrawEvent()
    {
        ClearLastLine();
        mLastLine = mCurLine;
        mLastLine.enabledDrawing = false;
        mLastLine.Fade();
        SpawnNewLine();
    }

    public void ClearLastLine()
    {
        if (mLastLine != null) Destroy(mLastLine.gameObject, Stay);
        mLastLine = null;
    }

    public void ClearAllLines()
    {
        if (mLastLine != null) Destroy(mLastLine.gameObject);
        if (mCurLine != null)
        {
            // It lives until the end of this frame and must not start another run.
            mCurLine.enabledDrawing = false;
            Destroy(mCurLine.gameObject);
        }
        mLastLine = mCurLine = null;
    }
}
