namespace Ostrel.Battle;

/// <summary>The announcement of a round.</summary>
[ScriptSlots]
public class EpisodeRoundStart : EpisodeRound
{
    public int round;

    /// <summary>Seconds that it lasts at least. One that never held anything lasts no time at all.</summary>
    public float minDuring = 0.2f;

    public override void Play(bool main)
    {
        playedTime = Clock.time;
        player.FireRoundStart(round);
        base.Play(main);
    }

    public override bool IsPlaying() => actions is not null && (base.IsPlaying() || IsWithin(minDuring, playedTime));

    public override double GetDuration() => actions is { Count: > 0 } ? duration = Math.Max(base.GetDuration(), minDuring) : duration;

    public override void PlayComplete() { if (player.episodes.Contains(this)) base.PlayComplete(); }
}
