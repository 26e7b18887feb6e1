/*
 * Gives the screens their common life: Awake registers the buttons, ShowPanel and HidePanel run
 * the listeners around the virtual Show and Hide, and Widget finds the parts. Subclasses override
 * Show, Hide, Adapt and ButtonRegister and leave the outer calls alone. For both showing and
 * hiding there is a list of actions that is emptied after one call and another that stays. Calling
 * Show or Hide directly skips those actions.
 */
namespace ZoraVurEzororu;

/// <summary>A screen of the game. Its template has the name of its class.</summary>
public class YBasePanel : Component
{
    /// <summary>It has been fitted to the shape of the screen.</summary>
    [NotStored] public bool hadAdapt;

    // Heard once, and every time.
    [NotStored] public Action _showPanelAction, _showPanelActionPersistence, _hidePanelAction, _hidePanelActionPersistence;

    /// <summary>What came along when it was last shown or hidden.</summary>
    [NotStored] public object[] content;

    /// <summary>
    /// Read from the object itself, so a panel that delays its base.Hide still counts as showing
    /// until then.
    /// </summary>
    public bool isShowing => gameObject.activeSelf;

    public override void Awake() => ButtonRegister();

    public virtual void Show()
    {
        // Fitted just before it is first seen. An override of Adapt has to call the base, which
        // sets hadAdapt; otherwise the fitting runs again at each Show.
        if (!hadAdapt) Adapt(GandryToolKit.Instance.CurrentDeviceDpi);
        gameObject.SetActive(true);
    }

    public virtual void InjectData(object[] data) => content = data;
    public virtual void Hide() => gameObject.SetActive(false);

    /// <param name="dpiType">A <see cref="GandryToolKit.DeviceDPIType"/>.</param>
    public virtual void Adapt(int dpiType) => hadAdapt = true;

    /// <exception cref="ArgumentOutOfRangeException">There is no such kind of screen.</exception>
    protected static bool IsTablet(int dpiType) => dpiType is >= (int)GandryToolKit.DeviceDPIType.iPad and <= (int)GandryToolKit.DeviceDPIType.SuperNarrow
        ? dpiType == (int)GandryToolKit.DeviceDPIType.iPad
        : throw new ArgumentOutOfRangeException(nameof(dpiType));

    public virtual void ButtonRegister() { }

    /// <summary>
    /// The actions run before Show, so on a first show they meet a panel that is still inactive and
    /// not yet fitted. Returns the panel for chaining.
    /// </summary>
    public YBasePanel ShowPanel()
    {
        _showPanelAction?.Invoke();
        _showPanelActionPersistence?.Invoke();
        _showPanelAction = null;
        Show();
        return this;
    }

    /// <summary>
    /// Here the order is reversed: Hide comes first, then the actions, so a listener may destroy
    /// the panel after its own Hide has done its work.
    /// </summary>
    public YBasePanel HidePanel()
    {
        Hide();
        _hidePanelAction?.Invoke();
        _hidePanelActionPersistence?.Invoke();
        _hidePanelAction = null;
        return this;
    }

    public YBasePanel OnPanelShow(Action action, bool persistence = false)
    {
        if (persistence) _showPanelActionPersistence += action;
        else _showPanelAction += action;
        return this;
    }

    /// <summary>
    /// The persistence flag must be the one used when adding, since it picks the list; an action in
    /// the other list stays. Removing one that isn't there changes nothing.
    /// </summary>
    public YBasePanel RemoveOnPanelShow(Action action, bool persistence = false)
    {
        if (persistence) _showPanelActionPersistence -= action;
        else _showPanelAction -= action;
        return this;
    }

    public YBasePanel ClearOnPanelShow(bool persistence = false)
    {
        if (persistence) _showPanelActionPersistence = null;
        else _showPanelAction = null;
        return this;
    }

    public YBasePanel OnPanelHide(Action action, bool persistence = false)
    {
        if (persistence) _hidePanelActionPersistence += action;
        else _hidePanelAction += action;
        return this;
    }

    public YBasePanel RemoveOnPanelHide(Action action, bool persistence = false)
    {
        if (persistence) _hidePanelActionPersistence -= action;
        else _hidePanelAction -= action;
        return this;
    }

    public YBasePanel ClearOnPanelHide(bool persistence = false)
    {
        if (persistence) _hidePanelActionPersistence = null;
        else _hidePanelAction = null;
        return this;
    }

    /// <summary>A part of the screen, looked for once.</summary>
    protected T Widget<T>(ref T kept, string path) where T : Component
    {
        // The ref points at the caller's own field, so the search happens only while that is null.
        // The path starts below this panel and must match the template's child names.
        if (kept == null) kept = transform.Find(path).GetComponent<T>();
        return kept;
    }
}
