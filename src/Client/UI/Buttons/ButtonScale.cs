namespace Ostrel.UI;

/// <summary>Lets any button grow while it is pressed.</summary>
[ScriptSlots]
public class ButtonScale : Component
{
    public bool _enable = true;
    public Vector3 down = new(1.05f, 1.05f, 1.05f);

    /// <summary>Seconds of growing, and of shrinking again.</summary>
    public float duration = 0.2f;
    public Vector3 originScale = Vector3.one;

    Tween tween;

    public override void OnPointerDown(PointerEvent e)
    {
        if (_enable) ScaleTo(down);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (_enable) ScaleTo(originScale);
    }

    public override void OnDisable()
    {
        if (!_enable) return;
        tween?.Stop();
        transform.localScale = originScale;
    }

    /// <summary>Takes the present scale as the normal one, and the pressed one as a multiple of it.</summary>
    public void SetScaleRate(float scaleRate)
    {
        originScale = transform.localScale;
        down = originScale * scaleRate;
    }

    void ScaleTo(Vector3 scale)
    {
        // After a short tap both would run, and the first might be the last to write.
        tween?.Stop();
        try { tween = transform.TweenScale(scale, duration).Ease(Ease.BackOut); }
        catch (Exception e)
        {
            enabled = false;
            Log.Info("The scale of a button cannot be moved: " + e);
        }
    }
}
