namespace RunAndShootEnter;

/// <summary>Slows the game down or stops it while something is explained. These clocks count real time.</summary>
public partial class SceneControl
{
    /// <summary>Of a slow-down; its curve runs backwards over it.</summary>
    public float leftTimeScale;
    public Curve slowDownCurve;
    public bool autoWakeUp;
    public float autoWakeUpTime;
    Action autoWakeUpAction;

    /// <summary>A slow-down has brought the game to a stand.</summary>
    public bool isScaleTimeStop;

    bool isReplyWake;
    float curStopTime;
    Action replyAction;

    /// <summary>The training course has come to where he runs by himself.</summary>
    bool isRunSelf;

    public bool IsAutoWakeUp => autoWakeUp;
    public bool IsScaleTimeStop => isScaleTimeStop;
    public bool GetIsRunSelf => isRunSelf;

    /// <param name="wakeupTime">So much is left of the slow-down when it ends by itself and calls <paramref name="action"/>; 0 is never.</param>
    public void SlowDown(float slowDownTime, Curve cur, float wakeupTime, Action action)
    {
        (leftTimeScale, slowDownCurve) = (slowDownTime, cur);
        if (wakeupTime > 0) (autoWakeUpTime, autoWakeUp, autoWakeUpAction) = (wakeupTime, true, action);
    }

    void UpdateSlowDown()
    {
        if (leftTimeScale <= 0) return;
        leftTimeScale = Math.Max(leftTimeScale - Clock.unscaledDeltaTime, 0);
        float pace = slowDownCurve is null ? leftTimeScale : slowDownCurve.Evaluate(leftTimeScale);
        if (pace > 1) isScaleTimeStop = false;
        else if (pace <= 0) isScaleTimeStop = true;
        Clock.timeScale = Math.Clamp(pace, 0, 1);
        if (!autoWakeUp || leftTimeScale >= autoWakeUpTime) return;
        WakeUp();
        autoWakeUpAction?.Invoke();
    }

    // Kept: isScaleTimeStop stays.
    public void WakeUp()
    {
        (leftTimeScale, slowDownCurve, autoWakeUp) = (0, null, false);
        Clock.timeScale = 1;
    }

    public void StopTimeScale(float waitTime, Action action)
    {
        Clock.timeScale = 0;
        (curStopTime, replyAction, isReplyWake) = (waitTime, action, true);
    }

    void UpdateStop()
    {
        if (!isReplyWake || (curStopTime -= Clock.unscaledDeltaTime) > 0) return;
        ReplyTimeScale();
        replyAction?.Invoke();
    }

    public void ReplyTimeScale()
    {
        Clock.timeScale = 1;
        (curStopTime, isReplyWake) = (0, false);
    }

    public void RunSelfStatue() => isRunSelf = true;
}
