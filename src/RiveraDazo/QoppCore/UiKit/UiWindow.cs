namespace ZizedOzoziru.UiKit;

/// <summary>A window of the screen. It is set up when it is first shown, and keeps its state while it is hidden.</summary>
public class UiWindow : UiGroup
{
    /// <summary>What lies below takes no pointer.</summary>
    public bool modal;

    /// <summary>Windows of a higher one lie above; of the same one, that which was shown last.</summary>
    public int sortingOrder;

    UiGroup _contentPane;
    bool inited;

    public UiWindow()
    {
        var window = new GameObject(GetType().Name, typeof(Rectangle));
        window.SetActive(false);
        window.transform.SetParent(UiRoot.Instance.rectangle, false);
        Take(window);
        UiRoot.Instance.allWindows.Add(this);
    }

    /// <summary>All that is in it. It is as large as the window, which takes its size at first.</summary>
    public UiGroup contentPane
    {
        get => _contentPane;
        set
        {
            _contentPane?.Dispose();
            _contentPane = value;
            if (value is null) return;
            size = value.size;
            value.rectangle.SetParent(rectangle, false);
            value.rectangle.Stretch();
        }
    }

    public bool isShowing => UiRoot.Instance.Shows(this);

    public void Init()
    {
        if (inited) return;
        inited = true;
        OnInit();
    }

    public void Show()
    {
        Init();
        UiRoot.Instance.Show(this);
        gameObject.SetActive(true);
        OnShown();
    }

    public void Hide()
    {
        if (!isShowing) return;
        UiRoot.Instance.Hide(this);
        gameObject.SetActive(false);
        OnHide();
    }

    protected virtual void OnInit() { }
    protected virtual void OnShown() { }
    protected virtual void OnHide() { }

    public override void Dispose()
    {
        if (isDisposed) return;
        Hide();
        UiRoot.Instance.allWindows.Remove(this);
        _contentPane?.Dispose();
        base.Dispose();
    }
}
