using System;

namespace Engine;

/// <summary>The running program: what it is, where it lives, how it ends.</summary>
public static partial class Application
{
    /// <summary>Set while the client ends: what is destroyed now must not make new things.</summary>
    public static bool isQuitting { get; private set; }

    /// <summary>Asked to end; the host does so after the frame.</summary>
    internal static bool quitAsked;

    public static event Action quitting;

    public static void Quit()
    {
        if (PlayScope.MayQuit()) quitAsked = true;
    }

    internal static void BeginQuit()
    {
        if (isQuitting) return;
        isQuitting = true;
        Everyone(Callback.OnApplicationQuit, false, static (c, _) => c.OnApplicationQuit());
        if (quitting is not null)
            foreach (Delegate one in quitting.GetInvocationList()) Guard.Run((Action)one);
    }

    internal static void TellFocus(bool focused) => Everyone(Callback.OnApplicationFocus, focused, static (c, f) => c.OnApplicationFocus(f));
    internal static void TellPause(bool paused) => Everyone(Callback.OnApplicationPause, paused, static (c, p) => c.OnApplicationPause(p));

    static void Everyone(Callback callback, bool value, Action<Component, bool> call)
    {
        foreach (Transform t in Objects.FindObjects<Transform>()) t.gameObject.Send(callback, value, call);
    }

    internal static void Reset()
    {
        isQuitting = quitAsked = false;
        quitting = null;
    }
}
