/*
 * An Episode for tests that lasts a set number of polls and writes its start, completion and stop
 * to the caller's log, so that a test can check their order.
 */
using Ostrel.Battle;

namespace Battle.Tests.Core;

/// <summary>Plays for some frames and writes down what is done with it.</summary>
public class TestEpisode(string name, int frames, List<string> log) : Episode
{
    int left;

    public bool letsNextBegin;
    public Action onPlay;

    public override void Play(bool main)
    {
        left = frames;
        log.Add(name);
        onPlay?.Invoke();
    }

    /// <summary>
    /// Each true answer uses up one frame, so asking twice in a frame halves the length. With
    /// frames = 2 the answers after Play are true, true, false; before Play it is false.
    /// </summary>
    public override bool IsPlaying() => left > 0 && left-- > 0;
    public override bool ValidateEarlyPlay(Episode next) => letsNextBegin && next is not null;
    public override void PlayComplete() => log.Add(name + " done");
    public override void Stop() => log.Add(name + " stopped");
    public override double GetDuration() => frames;
}
