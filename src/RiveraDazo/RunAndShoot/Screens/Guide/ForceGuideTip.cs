/*
 * Runs one step of the guide from opening to closing. A parameter from NewUITip reaches
 * OnSetTipParam, which sets curStep and the drivers; Refresh then shows a finger, halts the game
 * or starts a timed close. Touches count once WaitInput has cleared isStopInput, and the right
 * move calls Hide, as do GuideMgr's action and ReviverMove. Hide puts drivers, isPlaying and the
 * time scale back and marks the step as finished.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>Darkens the screen and waits for the one move that a step teaches, or closes by itself.</summary>
public partial class ForceGuideTip : Component
{
    /// <summary>All that any step points at.</summary>
    public GuideDriver[] guideList;
    public Rectangle fingerRect;

    /// <summary>The darkness.</summary>
    public GameObject bgGo;
    public GameObject levelUpHintGo, newFinger;

    /// <summary>Real seconds at the start of a step in which touches don't count.</summary>
    public float stopTime = 1;
    bool isStopInput;
    NewUITip tips;
    GuideStep curStep;
    Vector3 fingerPos;
    RunningTask fingerCorotinue;

    public override void Awake() => tips = GetComponent<NewUITip>();

    public override void OnEnable()
    {
        isStopInput = true;
        // OnDisable has to remove both handlers, or each reopening would add them once more.
        tips.onParamChange += OnSetTipParam;
        GuideMgr.Instance.OnCloseGuideDlgAction += Hide;
    }

    public override void OnDisable()
    {
        tips.onParamChange -= OnSetTipParam;
        GuideMgr.Instance.OnCloseGuideDlgAction -= Hide;
    }

    public void OnSetTipParam(Params.Params _params)
    {
        if (_params is null) return;
        curStep = (GuideStep)_params.GetInt();
        foreach (GuideDriver driver in guideList)
        {
            // Drivers that change their sorting order act here; the others ignore the call and are
            // switched on or off by the next line.
            driver.OnGuideConductAction(curStep);
            if (!driver.isReviseSortingOrder) driver.gameObject.SetActive(curStep == driver.curGuideState);
        }
        Refresh(curStep);
    }

    public void Refresh(GuideStep step)
    {
        PlayerController.Instance.RevertStandForGuide();
        levelUpHintGo.SetActive(false);
        fingerRect.gameObject.SetActive(false);
        newFinger.SetActive(false);
        // If several drivers share the step, the last one in the list is pointed at. If none has
        // it, fingerPos keeps its former value.
        if (guideList.LastOrDefault(driver => driver.curGuideState == step).Exists(out GuideDriver shown)) fingerPos = WorldToScreen(shown.transform);
        switch (step)
        {
            case GuideStep.NonMandatory:
                levelUpHintGo.SetActive(true);
                ShowFinger(0.5f);
                break;
            case GuideStep.SkinDlgGuide:
                ShowFinger(0.5f);
                break;
            case GuideStep.ResultDlgGuide:
                ShowFinger(3.4f);
                break;
            case GuideStep.Attack:
                SetIsPlaying(false);
                break;
            case GuideStep.MoveBack_01 or GuideStep.MoveBack_02 or GuideStep.SoliderLeft or GuideStep.SoliderRight:
                // With the count at 0 UpdateRealTime returns early; a slow-down still running
                // would overwrite the stopped clock in the next frame.
                curCountTime = totalCountTime = 0;
                Clock.timeScale = 0;
                SetIsPlaying(false);
                break;
            case GuideStep.SoliderPerfect or GuideStep.SoliderOver:
                // These steps wait for no move and close after 1.5 real seconds.
                StartTask(ReviverMove(1.5f));
                break;
        }
        // Has to come before Hide, because FinishCurGuide ignores a step that was never added. A
        // step shown again keeps its mark.
        GuideMgr.Instance.AddGuideStep((int)step);
        StartTask(WaitInput());
    }

    void ShowFinger(float timer)
    {
        // A finger still waiting from an earlier step would otherwise appear too early.
        StopTask(fingerCorotinue);
        fingerCorotinue = StartTask(FingerWaitShow(timer, 0.7f));
    }

    /// <summary>From the middle of the canvas.</summary>
    public Vector3 WorldToScreen(Transform trans)
    {
        Vector3 at = UIMgr.Instance.transform.InverseTransformPoint(trans.position);
        return new Vector3(at.x, at.y, 0);
    }

    public IEnumerator FingerWaitShow(float timer, float bgAlpha)
    {
        var dark = bgGo.GetComponent<Image>();
        Color color = dark.color;
        // Both changes start from the colour read above, so only the alpha differs: 0.05 during
        // the wait, bgAlpha after it.
        dark.color = color with { a = 0.05f };
        yield return Wait.Seconds(timer);
        dark.color = color with { a = bgAlpha };
        fingerRect.anchoredPosition = fingerPos;
        fingerRect.gameObject.SetActive(true);
        bgGo.SetActive(true);
    }

    public IEnumerator ReviverMove(float waitTime)
    {
        yield return Wait.RealSeconds(waitTime);
        Hide();
    }

    IEnumerator WaitInput()
    {
        // Real time, since the step may have stopped the clock.
        yield return Wait.RealSeconds(stopTime);
        isStopInput = false;
    }

    public void Hide()
    {
        // Normal makes a lifted driver of any other step remove its added canvas and raycaster.
        foreach (GuideDriver driver in guideList)
            if (driver.gameObject.activeInHierarchy) driver.OnGuideConductAction(GuideStep.Normal);
        gameObject.SetActive(false);
        SetIsPlaying(true);
        GuideMgr.Instance.FinishCurGuide((int)curStep);
        WakeUp();
    }

    public void SetIsPlaying(bool _isPlaying) => GameMgr.Instance.isPlaying = _isPlaying;
}
