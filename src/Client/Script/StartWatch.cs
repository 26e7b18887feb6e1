namespace Ostrel.Script;

/// <summary>Tells the player why the start does not go on, for as long as it does not.</summary>
public class StartWatch : Component
{
    const int LongestReason = 160;

    /// <summary>Seconds without progress before anything is said.</summary>
    public float patience = 6;

    public GameObject startScreen, box;
    public Label percent, reason;

    string lastPercent;
    float lastProgress;

    public override void Awake()
    {
        Log.receivedOnMain += Remember;
        lastProgress = Clock.realtimeSinceStartup;
    }

    public override void OnDestroy() => Log.receivedOnMain -= Remember;

    // The first failure is the cause, the others follow from it.
    void Remember(string message, string stack, LogType type)
    {
        if (type is LogType.Log or LogType.Warning || reason.text.Length > 0) return;
        string line = message.Split('\n')[0].Trim();
        reason.text = line.Length > LongestReason ? line[..LongestReason] + "…" : line;
    }

    public override void Update()
    {
        // Put away: the client has started.
        if (startScreen == null || !startScreen.activeSelf)
        {
            Destroy(gameObject);
            return;
        }
        if (percent.text != lastPercent)
        {
            lastPercent = percent.text;
            lastProgress = Clock.realtimeSinceStartup;
        }
        box.SetActive(Clock.realtimeSinceStartup - lastProgress > patience);
    }
}
