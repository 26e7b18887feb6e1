namespace YebEscapeAscension;

/// <summary>Turns one stroke into the way of the handle. It begins at the start, wherever the finger does, and ends before a forbidden zone.</summary>
public class DrawController : Component, IBattleStateListener
{
    /// <param name="posArr">Stays as it is until the next stroke.</param>
    /// <param name="posNum">How many of its points count.</param>
    public delegate void DrawCompleteEvent(Vector3[] posArr, int posNum);

    const float SegmentSize = 0.15f;
    const int FewestPoints = 100;

    /// <summary>Pixels of a picture 1080 wide: a finger that went no farther has drawn nothing.</summary>
    const float Finger = 50;

    [Stored("mValidLine")] LineRenderer mValidLine;

    /// <summary>From where the line was stopped to the finger.</summary>
    [Stored("mInvalidLine")] LineRenderer mInvalidLine;

    /// <summary>Back in here the line goes on. Its scale is its radius.</summary>
    [Stored("mInvalidCircleObj")] GameObject mInvalidCircleObj;
    [Stored("mCamera")] Camera mCamera;

    bool mIsEnable, mIsTouching;

    /// <summary>Where the finger went down, and whether it has left that place since.</summary>
    Vector3 mPressPos;
    bool mHasMoved;
    Plane mDrawPlane;
    Vector3[] mDrawPosArr1 = new Vector3[FewestPoints];
    DrawCompleteEvent mOnComplete;
    PointerEvent mPointerEventData;
    readonly List<PointerHit> mRaycastResults = new();

    public void SetDrawInfo(Vector3 startPos, DrawCompleteEvent onComplete)
    {
        mOnComplete = onComplete;
        mDrawPosArr1[0] = startPos;
        mValidLine.points.Clear();
        mValidLine.points.Add(startPos);
        mDrawPlane = new Plane(-mCamera.transform.forward, startPos);
        ShowInvalid(false);
    }

    void ShowInvalid(bool isShown)
    {
        mInvalidCircleObj.SetActive(isShown);
        mInvalidLine.gameObject.SetActive(isShown);
    }

    public override void Update()
    {
        if (!mIsEnable) return;
        if (Input.GetMouseButtonDown(0) && IsTouchEnable(Input.mousePosition))
        {
            if (mIsTouching) return;
            (mIsTouching, mHasMoved, mPressPos) = (true, false, Input.mousePosition);
            AddTouchPos(Input.mousePosition);
        }
        else if (Input.GetMouseButton(0) && mIsTouching) AddTouchPos(Input.mousePosition);
        else if (Input.GetMouseButtonUp(0) && mIsTouching) Complete();
    }

    void Complete()
    {
        if (!mHasMoved)
        {
            mIsTouching = false;
            ShowInvalid(false);
            Vector3 start = mValidLine.points[0];
            mValidLine.points.Clear();
            mValidLine.points.Add(start);
            return;
        }
        mIsEnable = mIsTouching = false;
        ShowInvalid(false);
        // First the points: the buffer may grow for them, and is another one then.
        int count = TakeLine();
        mOnComplete?.Invoke(mDrawPosArr1, count);
    }

    /// <returns>How many points the line has, which now stand in the buffer too. There is room for one more.</returns>
    int TakeLine()
    {
        int count = mValidLine.points.Count;
        if (mDrawPosArr1.Length <= count) Array.Resize(ref mDrawPosArr1, count * 2);
        mValidLine.points.CopyTo(mDrawPosArr1);
        return count;
    }

    void AddTouchPos(Vector3 screenPos)
    {
        mHasMoved |= Vector3.Distance(screenPos, mPressPos) > Finger * Screen.width / 1080;
        Ray ray = mCamera.ScreenPointToRay(new Vector3(screenPos.x, screenPos.y, 0));
        if (!mDrawPlane.Raycast(ray, out float distance)) return;
        Vector3 point = ray.GetPoint(distance);
        int count = TakeLine();
        Vector3 last = mDrawPosArr1[count - 1];
        if (mInvalidCircleObj.activeSelf)
        {
            float radius = mInvalidCircleObj.transform.localScale.x;
            if ((point - mInvalidCircleObj.transform.position).sqrMagnitude < radius * radius && !IsOverDisableZone(screenPos)) ShowInvalid(false);
            else mInvalidLine.points[1] = point;
            return;
        }
        if (point == last) return;

        if (Physics.Raycast(last, point - last, out RayHit hit, Vector3.Distance(last, point), 1 << GameDefine.LAYER_DISABLEZONE))
        {
            mInvalidCircleObj.transform.position = hit.point;
            mInvalidLine.points.Clear();
            mInvalidLine.points.AddRange([hit.point, hit.point]);
            ShowInvalid(true);
            // A line that is nothing but its start leads at least up to the zone.
            if (count > 1) return;
            point = hit.point;
        }
        mDrawPosArr1[count] = point;
        mValidLine.points.Clear();
        mValidLine.points.AddRange(LineSmoother.SmoothLine(count + 1, mDrawPosArr1, SegmentSize));
    }

    public bool IsTouchEnable(Vector3 screenPos) => !IsOverGUI(screenPos) && !IsOverDisableZone(screenPos);

    public bool IsOverGUI(Vector3 screenPos)
    {
        if (EventSystem.current == null) return false;
        mPointerEventData ??= new PointerEvent();
        mPointerEventData.position = screenPos;
        mRaycastResults.Clear();
        EventSystem.current.RaycastAll(mPointerEventData, mRaycastResults);
        return mRaycastResults.Count > 0;
    }

    public bool IsOverDisableZone(Vector3 screenPos) => Physics.Raycast(mCamera.ScreenPointToRay(screenPos), out _, layers: 1 << GameDefine.LAYER_DISABLEZONE);

    public void OnStartDraw() => mIsEnable = true;

    public void OnResetBattle(float t)
    {
        mIsEnable = mIsTouching = false;
        mValidLine.points.Clear();
        ShowInvalid(false);
    }

    public void OnStartRun() { }
    public void OnBattleResult(bool isWin) { }
}
