/*
 * Moves a loading bar by random waits and steps, not by real progress. Start requests the
 * configurations and the first step; each step then schedules the next until the bar is full and
 * LoadSuccess calls the delegate. That can happen before the configurations are loaded, so
 * GameScene waits for them itself.
 */
using System.Collections;

namespace GoodMiner;

/// <summary>A bar that fills in four to six steps while the configurations load.</summary>
public class PPLoadingPanel : BaseMonoBehaviour
{
    public Image sliderImage;

    /// <summary>(The name is fixed.)</summary>
    public Action loadingEndCllback;

    float curProgress;
    RunningTask delayCoroutine;
    bool isGetTime;

    public override void Awake() => sliderImage.fillAmount = 0;

    public override void Start()
    {
        WaitForStep(Chance.Range(0.2f, 0.6f), Chance.Range(0.1f, 0.2f));
        isGetTime = true;
        InitConfig();
    }

    public void SetLodingEndDelegate(Action callback) => loadingEndCllback = callback;

    void WaitForStep(float seconds, float step) => delayCoroutine = StartCoroutine(Wait(seconds, DealyCallProgress, step));

    public IEnumerator Wait(float t, Action<object> callback, object param)
    {
        yield return Engine.Wait.Seconds(t);
        callback(param);
    }

    /// <summary>One step further. (The name is fixed.)</summary>
    public void DealyCallProgress(object step)
    {
        // The step arrives boxed and must be a float; unboxing an int here would throw.
        float added = (float)step;
        curProgress += added;
        // With steps of 0.15 and then 0.25 each, the fifth brings 1.15, which is cut to 1.
        bool isFull = curProgress >= 1 && isGetTime;
        if (isFull) curProgress = 1;
        else WaitForStep(Chance.Range(0.3f, 0.8f), Chance.Range(0.2f, 0.3f));
        // The step also serves as the duration, so a larger step takes longer.
        SetTweenAutoDestory(sliderImage.TweenFill(curProgress, added));
        if (isFull) LoadSuccess();
    }

    /// <summary>The panel stays; who opened it destroys it.</summary>
    public void LoadSuccess()
    {
        // When called from outside before the bar is full, this drops the waiting step, which
        // could otherwise lead to a second callback.
        if (delayCoroutine is not null) StopCoroutine(delayCoroutine);
        Tweens.Stop(sliderImage);
        loadingEndCllback?.Invoke();
    }

    public void InitConfig()
    {
        SummaryLevelConfig.LoadSummaryConfig();
        OreConfig.LoadOreConfig();
    }
}
