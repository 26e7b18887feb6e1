namespace Quenmoor;

/// <summary>An action that starts, lasts some seconds and completes.</summary>
public interface IClown
{
    bool IsRunning { get; }
    bool IsCompleted { get; }

    /// <summary>Seconds from the beginning of the sequence that holds it.</summary>
    float SequenceStartTime { get; set; }
    float SequenceEndTime { get; set; }

    /// <summary>How many seconds it lasts.</summary>
    float BlockTime { get; }
    void Run();
    void OnComplete(Action callback);

    /// <summary>Completes it without a call.</summary>
    void Kill();
}
