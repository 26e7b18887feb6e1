namespace LastPiecesEnter;

/// <summary>A number that counts up or down to its new value, in its short form.</summary>
public class AnimText : Label
{
    /// <summary>A million million as a number of single precision: a little less.</summary>
    const long Trillion = 999_999_995_904;

    public string headStr = "";
    public float animTime = 0.5f;

    /// <summary>Smaller changes are not worth counting.</summary>
    public int skipNumLimit = 3;

    float curAnimTime;
    long targetValue, curValue, lastValue;
    bool skipAnim = true;

    public void SetTarget(long value)
    {
        targetValue = value;
        if (skipAnim || Math.Abs(value - curValue) <= skipNumLimit)
        {
            skipAnim = false;
            curAnimTime = animTime;
            Show(value);
            return;
        }
        (lastValue, curAnimTime) = (curValue, 0);
    }

    public override void Update()
    {
        if (curValue == targetValue) return;
        curAnimTime += Clock.deltaTime;
        Show(curAnimTime >= animTime ? targetValue : lastValue + (long)((targetValue - lastValue) * (double)(curAnimTime / animTime)));
    }

    void Show(long value)
    {
        curValue = value;
        text = headStr + Short(value);
    }

    public static string Short(long value) => value switch
    {
        < 1000 => value.ToString(),
        < 1_000_000 => (value / 1e3).ToString("0.0") + "k",
        < 1_000_000_000 => (value / 1e6).ToString("0.0") + "m",
        < Trillion => (value / 1e9).ToString("0.0") + "b",
        _ => (value / (double)Trillion).ToString("0.0") + "t",
    };
}
