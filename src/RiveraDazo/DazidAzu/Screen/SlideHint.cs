namespace DazidAzu;

/// <summary>The hint's hand takes the slider's knob and pulls it to the farther end, again and again.</summary>
public class SlideHint : Component
{
    /// <summary>Seconds for one pull, and for the rest after it.</summary>
    const float Pull = 1.1f, Rest = 0.5f;

    Slider slider;
    float began;

    public void Show(Slider slider)
    {
        (this.slider, began) = (slider, Clock.time);
        LateUpdate();
    }

    public override void LateUpdate()
    {
        if (slider == null) return;
        var line = (Rectangle)slider.handle.parent;
        float share = Maths.SmoothStep(0, 1, Math.Clamp((Clock.time - began) % (Pull + Rest) / Pull, 0, 1));
        float at = Maths.Lerp(slider.normalizedValue, slider.normalizedValue < 0.5f ? 1 : 0, share);
        transform.position = line.TransformPoint(new Vector3(line.rect.center.x, Maths.Lerp(line.rect.yMin, line.rect.yMax, at), 0));
    }
}
