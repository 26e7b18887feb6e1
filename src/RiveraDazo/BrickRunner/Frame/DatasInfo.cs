namespace BrickRunnerEnter;

/// <summary>What the game is tuned by.</summary>
public class DatasInfo : Component
{
    /// <summary>The layers of what he slides over.</summary>
    const int Passed = 1 << 2 | 1 << 8 | 1 << 9 | 1 << 10 | 1 << 19;

    public static DatasInfo instance;

    /// <summary>What the steering ray meets.</summary>
    public int layerMask = 256;

    /// <summary>Of numbers that float up: a loss, a gain.</summary>
    public List<Color> colorList = new();

    public override void Awake() => instance = this;
    public override void OnEnable() => layerMask = ~Passed;

    /// <summary>A new day: who took yesterday's present gets on to the next one, and after the last one they begin again.</summary>
    /// <param name="dayBool">Not used.</param>
    public void TimeInfo(bool dayBool)
    {
        AppData data = AppData.instance;
        DateTime now = Clock.localNow;
        // Kept: 1 November and 11 January have the same text.
        string today = $"{now.Year}{now.Month}{now.Day}";
        if (today != data.myTime && data.dayHaveOk[data.yesDay] && ++data.yesDay >= data.dayHaveOk.Count)
        {
            data.yesDay = 0;
            data.dayHaveOk = [.. data.dayHaveOk.Select(_ => false)];
        }
        (data.myTime, data.first) = (today, true);
    }
}
