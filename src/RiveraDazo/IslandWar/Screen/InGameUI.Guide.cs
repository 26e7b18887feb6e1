/*
 * Leads a new player through the first moves, one EGuideStep at a time. UpdateGuideStep shows a
 * step, and whoever sees the player do it calls ToNextGuideEvent, which hides the hint and either
 * goes on to the following step or ends the lesson. The GuideStep setter also decides which
 * buttons can be used, so the step should be changed only through it. Places are worked out in the
 * space of the finger's parent, with the buttons, cards and camera of the rest of the class.
 */
using System.Collections;
using RiveraDazo.Kits;
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>The lesson of the first levels: a finger that shows the next touch, and a line that says why.</summary>
public partial class InGameUI
{
    static readonly int click = Animator.Hash("Click"), drag = Animator.Hash("Drag"), dragState = Animator.Hash("DragState");

    const float EdgeGap = 10;

    public Animator mFingerAni;

    /// <summary>The finger, and the hint to turn the view.</summary>
    public CanvasGroup mGuideGroup, mGuideRotateGroup;
    public Rectangle mGuideTrans;
    public CanvasGroup mGuideDesGroup;
    public Label mGuideDesTxt;

    EGuideStep mGuideStep;
    RunningTask mFingerDragCor;
    readonly object mGuideWait = Wait.Seconds(0.66f);

    public EGuideStep GuideStep
    {
        get => mGuideStep;
        private set
        {
            mGuideStep = value;
            // At None both buttons work; during the lesson each works only at its own step. At
            // Drag1, for example, neither can be pressed and the sure button is hidden.
            mEmbattleBtn.interactable = value is EGuideStep.None or EGuideStep.EmbattleBtn;
            mBattleBtn.interactable = value is EGuideStep.None or EGuideStep.BattleBtn;
            // The lesson's text lies there until its turn comes.
            mSureForEmbattleBtn.gameObject.SetActive(value is EGuideStep.None or EGuideStep.SureBtn);
        }
    }

    Rectangle GuideParent => (Rectangle)mGuideTrans.parent;

    public void UpdateGuideStep(EGuideStep step)
    {
        GuideStep = step;
        // This step only locks the buttons; it has neither finger nor text, and stays until
        // ToNextGuideEvent is called for it.
        if (step == EGuideStep.WaitEmbattleView) return;
        // SureBtn has no entry, so there the finger points without a line beside it.
        bool hasText = GuideDesDict.TryGetValue(step, out int text);
        mGuideDesGroup.alpha = hasText ? 1 : 0;
        if (hasText) mGuideDesTxt.text = Words.Of(text);
        // The hint to turn the view has its own group, so the finger stays hidden.
        if (step == EGuideStep.GuideRotate)
        {
            mGuideRotateGroup.alpha = 1;
            PlaceText(((Rectangle)mGuideRotateGroup.transform).anchoredPosition, 0, 120);
            return;
        }
        mGuideGroup.alpha = 1;
        // A pull still under way would carry the finger off the place it is given below.
        Tweens.Stop(mGuideTrans);
        switch (step)
        {
            case EGuideStep.EmbattleBtn: PointAt(CentreOf(mEmbattleBtn), 246, 202); break;
            case EGuideStep.SureBtn: PointAt(CentreOf(mSureForEmbattleBtn), 0, 0); break;
            case EGuideStep.BattleBtn: PointAt(CentreOf(mBattleBtn), -80, 221.7f); break;
            case EGuideStep.PutBoat: PointAt(new Vector2(113, -242), 64, -126); break;
            // At sea behind the island, clear of the client's button in the corner.
            case EGuideStep.GuideLevel2: PointAt(new Vector2(-150, 390), 250, 75); break;
            case EGuideStep.Drag1 or EGuideStep.Drag2:
                ReadyManager ready = WorldManager.Instance.ReadyMgr;
                // The finger goes from the first card to the middle between two slots.
                Vector2 start = ToGuide(ScreenPointOf(mSoliderCardArr[0])), end = ToGuide((ready.GetSlotPos(0, 0) + ready.GetSlotPos(0, 3)) / 2);
                mGuideTrans.anchoredPosition = start;
                PlaceText(start, 121.4f, -164.3f);
                // A drag that still runs is ended first, or two tasks would move the same finger.
                StopFingerDrag();
                mFingerDragCor = StartTask(PlayFingerDrag(start, end));
                break;
        }
    }

    void PointAt(Vector2 place, float textX, float textY)
    {
        mFingerAni.SetTrigger(click);
        mGuideTrans.anchoredPosition = place;
        PlaceText(place, textX, textY);
    }

    /// <summary>Beside the finger, but nowhere beyond the edge.</summary>
    void PlaceText(Vector2 from, float x, float y)
    {
        var text = (Rectangle)mGuideDesGroup.transform;
        // Half the room left over, less the gap: a parent 720 wide and a text 300 wide give 200,
        // so x stays between -200 and 200. The text has to be at least 20 smaller than its parent
        // each way, since Math.Clamp throws when the lower bound exceeds the upper.
        Vector2 free = (GuideParent.rect.size - text.rect.size) / 2 - new Vector2(EdgeGap, EdgeGap);
        text.anchoredPosition = new Vector2(Math.Clamp(from.x + x, -free.x, free.x), Math.Clamp(from.y + y, -free.y, free.y));
    }

    Vector2 ScreenPointOf(Component element) => mUICamera == null ? element.transform.position : mUICamera.WorldToScreenPoint(element.transform.position);

    Vector2 ToGuide(Vector2 screenPoint)
    {
        GuideParent.ScreenToLocal(screenPoint, mUICamera, out Vector2 local);
        return local;
    }

    Vector2 CentreOf(Button button)
    {
        var place = (Rectangle)button.transform;
        // Takes the button's origin to lie at the same fraction of its size as anchorMin. With
        // anchorMin (0, 0) a button of 200 by 80 is shifted by (100, 40), and with (0.5, 0.5) not
        // at all.
        return ToGuide(ScreenPointOf(button)) + Vector2.Scale(new Vector2(0.5f, 0.5f) - place.anchorMin, place.rect.size);
    }

    /// <summary>The step has been done; if it is not the one that shows, nothing happens.</summary>
    public void ToNextGuideEvent(EGuideStep step)
    {
        if (step != mGuideStep) return;
        HideGuide();
        // The four named steps end a lesson. Elsewhere the order of the enum is the order of the
        // lesson, SureBtn leading to BattleBtn, so a new step must be put in at its turn.
        if (step is EGuideStep.BattleBtn or EGuideStep.PutBoat or EGuideStep.GuideLevel2 or EGuideStep.GuideRotate) GuideStep = EGuideStep.None;
        else if (step != EGuideStep.None) UpdateGuideStep(step + 1);
    }

    /// <summary>Somebody did something else: the hint nods, and so does the card that is meant.</summary>
    public void RepeatGuide()
    {
        // No text means no hint to repeat; that covers SureBtn as well as the time outside the
        // lesson.
        if (mGuideDesGroup.alpha == 0) return;
        mGuideDesGroup.transform.PunchScale(Vector3.one * 0.15f, 0.4f);
        if (mGuideStep is EGuideStep.Drag1 or EGuideStep.Drag2) mSoliderCardArr[0].transform.PunchPosition(new Vector3(0, 24, 0), 0.5f, elasticity: 0);
    }

    public void ResetGuide()
    {
        // None also makes the buttons usable again, which HideGuide alone does not.
        GuideStep = EGuideStep.None;
        HideGuide();
    }

    void HideGuide()
    {
        mGuideGroup.alpha = mGuideRotateGroup.alpha = mGuideDesGroup.alpha = 0;
        StopFingerDrag();
    }

    void StopFingerDrag()
    {
        mFingerDragCor?.Stop();
        mFingerDragCor = null;
        // Stopping the task does not end a movement it has already started, so that is stopped
        // too.
        Tweens.Stop(mGuideTrans);
    }

    /// <summary>Shows again and again how something is pulled.</summary>
    public IEnumerator PlayFingerDrag(Vector2 startPos, Vector2 endPos)
    {
        // Runs until StopFingerDrag ends it. A round takes 0.66 + 1 + 0.66 = 2.32 seconds.
        while (true)
        {
            mFingerAni.SetInt(dragState, 0);
            // A click still pending from PointAt would otherwise compete with the drag.
            mFingerAni.ResetTrigger(click);
            mFingerAni.SetTrigger(drag);
            mGuideTrans.anchoredPosition = startPos;
            yield return mGuideWait;
            mFingerAni.SetInt(dragState, 1);
            mGuideTrans.TweenAnchoredPosition(endPos, 1);
            // As long as the movement above, so the finger lets go only on arrival.
            yield return Wait.Seconds(1);
            mFingerAni.SetInt(dragState, 2);
            yield return mGuideWait;
        }
    }
}
