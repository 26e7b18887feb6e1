namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>A slider that tells while it is dragged.</summary>
public class SuperSlider : Slider
{
    /// <summary>Kept: it brings the time of the press, not the value.</summary>
    public BoundEvent<float> onDraging = new();

    public override void OnDrag(PointerEvent e)
    {
        base.OnDrag(e);
        onDraging.Invoke(e.clickTime);
    }
}
