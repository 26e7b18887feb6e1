using System.Collections;

namespace Ostrel.Sdk;

/// <summary>A line of text over the picture for two seconds. A newer one takes its place.</summary>
[HostService]
public sealed class Toast : Component
{
    const float Seconds = 2;

    /// <summary>What is to be seen now; empty most of the time.</summary>
    public string text { get; private set; } = "";

    public static void Show(string text)
    {
        GameObject holder = Dispatcher.instance.gameObject;
        if (!holder.TryGetComponent(out Toast toast)) toast = holder.AddComponent<Toast>();
        toast.StopTasks();
        toast.text = text ?? "";
        toast.StartTask(toast.Fade());
    }

    IEnumerator Fade()
    {
        yield return Wait.RealSeconds(Seconds);
        text = "";
    }
}
