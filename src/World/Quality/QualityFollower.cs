using Ostrel.Script;

/// <summary>Hears of the quality that the scripts choose.</summary>
public abstract class QualityFollower : Component
{
    const string Changed = "QualityLevelChanged";

    /// <param name="level">An <see cref="eQualityLevel"/>, or −1 while none was ever chosen.</param>
    protected abstract void LevelChanged(int level);

    public override void Start()
    {
        LevelChanged(UIInterface.GetCsharpEventCenterLevel());
        EventMgr.Instance.AddEvent<int>(Changed, LevelChanged);
    }

    public override void OnDestroy() => EventMgr.Instance.RemoveEvent<int>(Changed, LevelChanged);
}
