/*
 * Writes a number with commas and plays one scale tween when it rises, another when it falls.
 */
namespace DrawBreak;

/// <summary>A number that pulses when it changes.</summary>
public class UICounter : Component
{
    public Image icon;
    public Label text;

    int count;
    TweenScale tweenScale_up, tweenScale_Down;

    public override void Awake()
    {
        // Their order on the label matters: the first is for rising, the second for falling.
        TweenScale[] pulses = text.GetComponents<TweenScale>();
        (tweenScale_up, tweenScale_Down) = (pulses.ElementAtOrDefault(0), pulses.ElementAtOrDefault(1));
    }

    public int Count
    {
        get => count;
        set
        {
            // From 5 to 3 plays the second.
            if (value != count) (value > count ? tweenScale_up : tweenScale_Down).ForceIn();
            count = value;
            text.text = TextUtils.Comma(value);
        }
    }
}
