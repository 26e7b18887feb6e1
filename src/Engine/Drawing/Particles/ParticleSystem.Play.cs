namespace Engine;

public sealed partial class ParticleSystem
{
    bool playing, emitting, paused, owesStopped;

    /// <summary>
    /// From play until stop, or until the emission has ended by itself and the last particle is gone. Pools ask
    /// <see cref="isAlive"/>.
    /// </summary>
    public bool isPlaying => playing && isAlive;

    /// <summary>Whether anything is still to be seen or to come.</summary>
    public bool isAlive => emitting || count > 0;
    public bool isPaused => paused;

    /// <summary>Starts, or goes on after a pause. One that plays already is left alone.</summary>
    public void Play(bool withChildren = true) => Each(withChildren, 0, static (s, _) => s.PlayThis());

    /// <summary>Ends the emission; living particles go on.</summary>
    public void Stop(bool withChildren = true) => Each(withChildren, 0, static (s, _) => s.playing = s.emitting = s.paused = false);

    public void Pause(bool withChildren = true) => Each(withChildren, 0, static (s, _) => s.paused = s.isAlive);

    /// <summary>Removes all particles; the emission goes on.</summary>
    public void Clear(bool withChildren = true) => Each(withChildren, 0, static (s, _) => s.count = 0);

    /// <summary>
    /// Moves this far ahead at once and pauses there. With <paramref name="restart"/> it begins anew, and the same time
    /// gives the same picture.
    /// </summary>
    public void Simulate(float seconds, bool withChildren = true, bool restart = true, bool fixedSteps = true) =>
        Each(withChildren, (seconds, restart, fixedSteps), static (s, a) => s.SimulateThis(a.seconds, a.restart, a.fixedSteps));

    void SimulateThis(float seconds, bool restart, bool fixedSteps)
    {
        if (restart)
        {
            count = 0;
            random = ownSeed;
            Begin();
        }
        Advance(seconds, fixedSteps ? Clock.fixedDeltaTime : LongestStep);
        paused = isAlive;
    }

    void PlayThis()
    {
        if (!isActiveAndEnabled) return;
        paused = false;
        if (!isPlaying) Begin();
    }

    void Begin()
    {
        playing = emitting = owesStopped = true;
        clock = -delay;
        due = 0;
    }

    void Each<T>(bool withChildren, T argument, Action<ParticleSystem, T> act)
    {
        act(this, argument);
        if (withChildren) Below(transform, argument, act);
    }

    static void Below<T>(Transform node, T argument, Action<ParticleSystem, T> act)
    {
        for (int i = 0; i < node.childCount; i++)
        {
            Transform child = node.GetChild(i);
            if (child.gameObject.TryGetComponent(out ParticleSystem system)) act(system, argument);
            Below(child, argument, act);
        }
    }
}
