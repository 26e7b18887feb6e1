/*
 * Builds one tween sequence after another while the object is enabled, and waits out the length of
 * each before the next. Both the task and the running sequence have to be stopped in OnDisable, as
 * either can go on without the other.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>Calls attention to a button that offers a film: it grows, shakes, settles and rests. (The name is fixed.)</summary>
public class VedioButtonAnimation : Component
{
    public bool isStartTween;
    Rectangle rect;
    RunningTask _corotine;
    Tween tween;

    public override void OnEnable()
    {
        rect = (Rectangle)transform;
        isStartTween = true;
        _corotine = StartTask(VedioTweenConutine());
    }

    public override void OnDisable()
    {
        StopTask(_corotine);
        tween?.Stop();
    }

    public IEnumerator VedioTweenConutine()
    {
        while (isStartTween) yield return Wait.Seconds(VedioButtonTween());
    }

    /// <returns>Its seconds.</returns>
    public float VedioButtonTween()
    {
        Tween Turn(float degrees, float seconds) => rect.TweenLocalRotation(new Vector3(0, 0, degrees), seconds);

        Sequence steps = Tweens.Sequence().Append(rect.TweenScale(1, 0.5f)).Append(rect.TweenScale(1.3f, 0.2f)).Append(Turn(5, 0.05f));
        for (int i = 0; i < 5; i++) steps.Append(Turn(i % 2 == 0 ? -5 : 5, 0.1f));
        // The last step goes from 1 to 1 and is only a rest. In all: 0.5 + 0.2 + 0.05 + 5 * 0.1 +
        // 0.05 + 0.2 + 1.5 = 3 seconds.
        tween = steps.Append(Turn(0, 0.05f)).Append(rect.TweenScale(1, 0.2f)).Append(rect.TweenScale(1, 1.5f));
        return steps.length;
    }
}
