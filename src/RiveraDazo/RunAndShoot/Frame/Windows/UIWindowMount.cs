/*
 * Holds one window per id and shows a single one at a time. Mount puts a window into the table,
 * and ChangeWindows creates a missing one from its path before showing it and hiding the others.
 * Both static methods go through the instance that Awake sets, so Awake has to run first.
 */
namespace RunAndShootEnter;

/// <summary>Brings screens when they are first wanted. This game has all of its screens in its template.</summary>
public class UIWindowMount : AbstractUIWindow
{
    static UIWindowMount _instance;

    readonly Dictionary<UIWindowID, NewUIWindow> mWindows = new();
    /// <summary>
    /// An id without a path here must be mounted before ChangeWindows asks for it, as the lookup
    /// throws on a missing key.
    /// </summary>
    readonly Dictionary<UIWindowID, string> mWindowsPath = new() { [UIWindowID.Main] = "MainWindow" };

    public override void Awake() => _instance = this;

    public static void Mount(UIWindowID s, NewUIWindow w) => _instance.MountWindow(s, w);

    public void MountWindow(UIWindowID s, NewUIWindow w)
    {
        // The first window for an id stays; a second is logged and not reparented.
        if (!mWindows.TryAdd(s, w))
        {
            Log.Error(s + "is mount");
            return;
        }
        w.transform.SetParent(transform, false);
        resetPos(w.transform);
    }

    public void resetPos(Transform t)
    {
        t.localPosition = Vector3.zero;
        t.localScale = Vector3.one;
        t.localRotation = Rotation.identity;
    }

    public static void ChangeWindows(UIWindowID id, string name)
    {
        if (!_instance.mWindows.ContainsKey(id)) NewUIWindow.Create(_instance.mWindowsPath[id]);
        _instance.changeWindow(id);
    }

    public void changeWindow(UIWindowID id)
    {
        foreach ((UIWindowID one, NewUIWindow window) in mWindows)
            if (one == id) window.Show();
            else window.Hide();
    }
}
