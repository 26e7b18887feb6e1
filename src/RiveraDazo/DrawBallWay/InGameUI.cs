/*
 * Switches between the intro groups and the distance bar, and turns metres into places on that
 * bar. InitUI must run first, since it sets the total distance that the separators and the filled
 * part are scaled by. LevelEnter calls it at the start, then Ready before each run and StartBattle
 * at the first stroke.
 */
using RiveraDazo.Kits;

namespace DrawBallWay;

/// <summary>The level's number and first hint, then the bar that shows how far the ball is.</summary>
public class InGameUI : LevelPart<InGameUI>
{
    const int Step = 100;

    /// <summary>The flag stays on the bar, whatever the bar's width.</summary>
    const float FlagLeft = 7, FlagRight = 628;

    public DrawingFrame Drawing;
    [Stored("mTipsGroup")] CanvasGroup mTipsGroup;
    [Stored("mTutorialGroup")] CanvasGroup mTutorialGroup;
    [Stored("mLevelGroup")] CanvasGroup mLevelGroup;
    [Stored("mDistanceGroup")] CanvasGroup mDistanceGroup;
    [Stored("mLevelTxt")] Label mLevelTxt;
    [Stored("mStartTxt")] Label mStartTxt;
    [Stored("mEndTxt")] Label mEndTxt;
    [Stored("task")] Label task;
    [Stored("mFlagTrans")] Rectangle mFlagTrans;
    [Stored("mDistanceImgTrans")] Rectangle mDistanceImgTrans;

    /// <summary>The filled part of the bar.</summary>
    [Stored("mDistanceImgMask")] Rectangle mDistanceImgMask;
    [Stored("mSepLine")] Rectangle mSepLine;

    /// <summary>Where on the screen height 0 lies.</summary>
    [Stored("mZeroPointTrans")] Rectangle mZeroPointTrans;
    /// <summary>
    /// Starts with the stored line, which is also the template; copies are added on demand and
    /// hidden, not destroyed, when a level needs fewer.
    /// </summary>
    readonly List<Rectangle> mSepList = new();
    float mTotalDistance;

    float barWidth => mDistanceImgTrans.rect.width;

    public override void Awake()
    {
        base.Awake();
        mSepList.Add(mSepLine);
    }

    public void InitUI(int levelId)
    {
        mLevelTxt.text = string.Format("LEVEL{0}", levelId);
        // Set before the two updates below, which divide by it. The title keeps the real level
        // number even where the table repeats.
        mTotalDistance = LevelEnter.GetLevelSI(levelId).Distance;
        mStartTxt.text = "0m";
        mEndTxt.text = string.Format("{0}m", mTotalDistance);
        task.text = string.Format(DrawBallWayEnter.Instance.task, mTotalDistance);
        UpdateSepByDistance();
        UpdateDistance(0);
    }

    /// <summary>A line for each 100 m, but none at the end.</summary>
    public void UpdateSepByDistance()
    {
        int count = 0;
        // At 300 m this gives lines at 100 and 200. At 350 m it gives the same two, as 300 is less
        // than a step from the end.
        for (int d = Step; d <= mTotalDistance - Step; d += Step, count++)
        {
            if (count == mSepList.Count)
            {
                Rectangle made = Copy(mSepLine, mSepLine.parent);
                // A copy takes the template's place among its siblings, so that it does not cover
                // what is drawn after the lines.
                made.siblingIndex = mSepLine.siblingIndex;
                mSepList.Add(made);
            }
            mSepList[count].anchoredPosition = new Vector2(d / mTotalDistance * barWidth, mSepLine.anchoredPosition.y);
            mSepList[count].gameObject.SetActive(true);
        }
        for (int i = count; i < mSepList.Count; i++) mSepList[i].gameObject.SetActive(false);
    }

    public void UpdateDistance(float val)
    {
        // Of 200 m on a bar 600 wide, 50 m fill 150. Values outside the level are clamped, and a
        // distance of 0 leaves the bar empty instead of dividing by it.
        float filled = mTotalDistance > 0 ? Math.Clamp(val, 0, mTotalDistance) / mTotalDistance * barWidth : 0;
        mDistanceImgMask.sizeDelta = new Vector2(filled, mDistanceImgMask.sizeDelta.y);
        mFlagTrans.anchoredPosition = new Vector2(Math.Clamp(filled, FlagLeft, FlagRight), mFlagTrans.anchoredPosition.y);
    }

    /// <summary>
    /// Goes through screen pixels, the one space that both cameras share. The result changes when
    /// the target camera moves or zooms.
    /// </summary>
    public Vector3 GetZeroPointWorldPos(Camera targetCamera)
    {
        Vector3 screen = Drawing.UICamera.WorldToScreenPoint(mZeroPointTrans.position);
        return targetCamera.ScreenToWorldPoint(new Vector3(screen.x, screen.y, 0));
    }

    public void Ready() => Show(false);

    public void StartBattle()
    {
        Show(true);
        UpdateDistance(0);
    }

    void Show(bool isRunning)
    {
        mDistanceGroup.SetGroupVisible(isRunning);
        mTipsGroup.SetGroupVisible(!isRunning);
        mTutorialGroup.SetGroupVisible(!isRunning);
        mLevelGroup.SetGroupVisible(!isRunning);
    }
}
