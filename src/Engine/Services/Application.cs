namespace Engine;

/// <summary>The running program: what it runs on, what it may do to the window, how it pauses and ends.</summary>
public static partial class Application
{
    /// <summary>Set while the client ends: what is destroyed now must not make new things.</summary>
    public static bool isQuitting { get; private set; }

    /// <summary>Whether the window has the keyboard.</summary>
    public static bool isFocused { get; private set; } = true;

    /// <summary>Whether the window is minimised.</summary>
    public static bool isPaused { get; private set; }

    /// <summary>Asked to end; the host does so after the frame.</summary>
    public static bool quitAsked { get; internal set; }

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
        Guard.Each(quitting);
        Preferences.Save();
    }

    /// <summary>
    /// Tells everyone what changed, always in the same order, whatever order the system's window events came in:
    /// minimising is pause and then focus lost, coming back is focus and then the end of the pause.
    /// </summary>
    internal static void SetWindowState(bool focused, bool minimised)
    {
        focused &= !minimised;
        if (minimised && !isPaused) TellPause(true);
        if (focused != isFocused)
        {
            isFocused = focused;
            Everyone(Callback.OnApplicationFocus, focused, static (c, f) => c.OnApplicationFocus(f));
            if (!focused) Preferences.Save();
        }
        if (!minimised && isPaused) TellPause(false);
    }

    static void TellPause(bool paused)
    {
        isPaused = paused;
        Everyone(Callback.OnApplicationPause, paused, static (c, p) => c.OnApplicationPause(p));
    }

    static void Everyone(Callback callback, bool value, Action<Component, bool> call)
    {
        foreach (Transform t in Objects.FindObjects<Transform>()) t.gameObject.Send(callback, value, call);
    }
}
