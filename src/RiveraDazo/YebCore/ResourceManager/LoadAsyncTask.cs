namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>Resources that are loaded ahead together.</summary>
/// <typeparam name="T">What tells whether one of them is there.</typeparam>
public class LoadAsyncTask<T>
{
    public string name;

    /// <summary>Nobody waits for it any more. What was begun is still brought to its end.</summary>
    public bool isStop;
    public readonly List<T> requestList = new();
    public Action doneCall;
}
