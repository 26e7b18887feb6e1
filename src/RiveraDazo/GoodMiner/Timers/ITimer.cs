namespace GoodMiner;

/// <summary>Counts the game's time and calls back.</summary>
public interface ITimer
{
    /// <summary>Calls again and again.</summary>
    void Start();

    /// <summary>Calls once.</summary>
    /// <param name="destroySelf">It cannot be started again.</param>
    void StartOnce(bool destroySelf);
    void Pause();
    void Continue();

    /// <summary>From 0, in the way it ran before.</summary>
    void Restart();
    void Kill();
    bool IsRunning { get; }

    /// <summary>Seconds from call to call.</summary>
    float DurationTime { get; }

    /// <summary>Seconds since the last call.</summary>
    float CurTime { get; }

    /// <summary>Seconds since the beginning.</summary>
    float AllTime { get; }
    int TriggerCount { get; }

    /// <summary>Whatever the caller wants to find again.</summary>
    object custom { get; set; }
}
