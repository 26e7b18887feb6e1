namespace BrickRunnerEnter;

/// <summary>The hint's hand on its way, again and again.</summary>
public abstract class HintedMove : Component
{
    /// <summary>Of the hand's clip.</summary>
    const float Seconds = 1.4f;

    float began;

    public override void OnEnable()
    {
        began = Clock.time;
        Update();
    }

    public override void Update() => Show(Maths.SmoothStep(0, 1, (Clock.time - began) % Seconds / Seconds));

    /// <param name="share">Of the way, from 0 to 1.</param>
    protected abstract void Show(float share);
}
