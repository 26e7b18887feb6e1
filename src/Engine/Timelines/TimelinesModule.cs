namespace Engine;

/// <summary>Timelines and the directors that play them.</summary>
sealed class TimelinesModule : EngineModule
{
    public override void Start(Host host)
    {
        AssetReader.Add(new TimelineReader());
        Loop.On(FramePhase.Timelines, TimelinePlayer.Advance);
    }

    public override void Stop() => TimelinePlayer.Reset();
}
