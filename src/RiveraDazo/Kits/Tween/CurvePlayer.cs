namespace RiveraDazo.Kits.Tweening;

/// <summary>Plays a curve over a fixed time, once or again and again, and writes its value to something of its object.</summary>
public abstract class CurvePlayer : Component
{
    /// <summary>From 0 to 1, whatever the duration.</summary>
    public Curve curve = new();

    /// <summary>Seconds.</summary>
    public float duration = 1;
    public bool loop;

    protected float timer, curValue;

    protected virtual float step => Clock.deltaTime;

    /// <summary>Writes the present value to the target.</summary>
    public abstract void UpdateValue();

    /// <summary>In each frame after the end, unless it loops.</summary>
    protected virtual void Complete() { }

    protected void Begin()
    {
        timer = 0;
        Show(0);
    }

    protected void Show(float share)
    {
        curValue = curve.Evaluate(share);
        UpdateValue();
    }

    public override void Update()
    {
        // The end is seen for a frame, also when it loops.
        if (timer < duration) timer += step;
        else if (loop) timer = 0;
        else
        {
            timer = duration;
            Complete();
        }
        Show(duration > 0 ? timer / duration : 1);
    }
}
