namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Lets the clock be noticed when it matters: it ticks and turns red in the last seconds, and leaps when there are more again.</summary>
public class ClockMood : Component
{
    const float LastSeconds = 5;

    public StepSingleProcessView clock;
    public Image bar;
    public Transform sign;
    public Color calm = Color.white, hurried = Color.red, richer = Color.green;
    public SoundClip tick, gift;
    float before;

    public override void Update()
    {
        float now = clock.curTime;
        if (clock.canDountTime)
        {
            if (now > before + 0.5f && before > 0) Show(richer, gift, 0.5f);
            else if (now < LastSeconds && MathF.Ceiling(now) < MathF.Ceiling(before)) Show(hurried, tick, 0.25f);
        }
        // Also before the next field, which has all its time.
        if (!Tweens.IsPlaying(bar)) bar.color = now < LastSeconds ? hurried : calm;
        before = now;
    }

    void Show(Color color, SoundClip sound, float leap)
    {
        bar.color = color;
        bar.TweenColor(clock.curTime < LastSeconds ? hurried : calm, 0.6f);
        sign.PunchScale(Vector3.one * leap, 0.4f);
        SoundManager.Instance.Start2DSound(sound);
    }
}
