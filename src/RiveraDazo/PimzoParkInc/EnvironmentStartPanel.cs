namespace PimzoParkInc;

/// <summary>The game's sign on the empty yard, and a call to tap that pulses.</summary>
public class EnvironmentStartPanel : Component
{
    const float FadeSeconds = 0.4f, PulseSeconds = 0.5f;

    public CanvasGroup group;
    public Transform tapText;
    public float growthScale = 1.15f, shrinkScale = 0.9f;

    public void Show()
    {
        gameObject.SetActive(true);
        Tweens.Stop(group);
        Tweens.Stop(tapText);
        group.alpha = 1;
        tapText.TweenScale(growthScale, PulseSeconds).From(Vector3.one * shrinkScale).Ease(Ease.SineInOut).Loop(-1, backAndForth: true);
    }

    public void Hide() => group.TweenAlpha(0, FadeSeconds).OnEnd(() => gameObject.SetActive(false));
}
