/*
 * Polls the engine's input and hands what it finds to listeners. The constructor adds Poll to
 * MonoMgr's frame updates, so polling begins as soon as the manager is created. In a frame,
 * presses go out first, then releases, then the pointer, and a delegate without listeners is
 * skipped.
 */
namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

/// <summary>Tells of a few keys and of the first finger, once a frame.</summary>
public class InputMgr : BaseManager<InputMgr>
{
    /// <summary>
    /// Poll asks about these keys alone, so a listener for another key hears nothing until it is
    /// added here.
    /// </summary>
    static readonly Key[] watched = [Key.Escape, Key.Space, Key.W, Key.S, Key.A, Key.D, Key.V, Key.J];

    Action<Key> OnKeyDown, OnKeyUp;
    Action OnMouseDown;

    public InputMgr() => MonoMgr.Instance.AddUpdate(Poll);

    public void AddKeyDownListener(Action<Key> listener) => OnKeyDown += listener;
    public void RemoveKeyDownListener(Action<Key> listener) => OnKeyDown -= listener;
    public void AddKeyUpListener(Action<Key> listener) => OnKeyUp += listener;
    public void RemoveKeyUpListener(Action<Key> listener) => OnKeyUp -= listener;
    public void AddMouseDownListener(Action listener) => OnMouseDown += listener;
    public void RemoveMouseDownListener(Action listener) => OnMouseDown -= listener;

    /// <summary>Forgets who listens to keys. Kept: the pointer's listeners stay.</summary>
    public void Clear() => OnKeyDown = OnKeyUp = null;

    void Poll()
    {
        foreach (Key key in watched)
            if (Input.GetKeyDown(key)) OnKeyDown?.Invoke(key);
        foreach (Key key in watched)
            if (Input.GetKeyUp(key)) OnKeyUp?.Invoke(key);
        if (Input.GetMouseButtonDown(0)) OnMouseDown?.Invoke();
    }
}
