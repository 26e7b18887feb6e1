/// <summary>Passes on what is logged on the main thread.</summary>
[ScriptSlots]
public class LogMessageReceiver : Component
{
    public delegate void OnLogMessageReceive(string message, string stackTrace, int type);

    /// <summary>(The name is fixed: scripts set it.)</summary>
    public OnLogMessageReceive onRecive;

    public override void Start() => Log.receivedOnMain += OnLogCallback;
    public override void OnDestroy() => Log.receivedOnMain -= OnLogCallback;

    public void OnLogCallback(string message, string stackTrace, LogType type) => onRecive?.Invoke(message, stackTrace, (int)type);
}
