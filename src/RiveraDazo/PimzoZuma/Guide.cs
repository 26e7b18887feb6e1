namespace vuskPimzoZadiEnter;

/// <summary>A hint without words.</summary>
public class Guide : Component
{
    public enum Type { SwitchBalls, TipSkipBall, TipSwitchBalls }

    public Type type;
    public GameObject content;

    /// <summary>Seconds; -1 leaves it until somebody ends it.</summary>
    public float autoHideAfterTime = -1;

    public void Show()
    {
        content.SetActive(true);
        if (autoHideAfterTime != -1) Timer.Schedule(this, autoHideAfterTime, Done);
    }

    public void Done() => content.SetActive(false);
}
