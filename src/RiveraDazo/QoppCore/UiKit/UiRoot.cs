namespace ZizedOzoziru.UiKit;

/// <summary>The screen that windows lie on. It is made at its first use, and again after it was disposed of.</summary>
public sealed class UiRoot : UiObject
{
    static UiRoot _instance;

    /// <summary>Lies below the topmost window that keeps the pointer for itself.</summary>
    public static Color modalLayerColor;

    /// <summary>Those that show, the lowest first.</summary>
    readonly List<UiWindow> windows = new();

    /// <summary>Also those that are hidden.</summary>
    internal readonly HashSet<UiWindow> allWindows = new();
    Image modalLayer;

    public static UiRoot Instance
    {
        get
        {
            if (_instance is not { isDisposed: false })
            {
                _instance = new UiRoot();
                _instance.Take(new GameObject("Stage", typeof(Canvas), typeof(CanvasScaler), typeof(CanvasRaycaster)));
            }
            return _instance;
        }
    }

    /// <summary>Pixels of one unit.</summary>
    public float contentScale => Get<Canvas>().scaleFactor;

    /// <summary>The size that windows were drawn for; all of it shows.</summary>
    public void SetContentScale(int designWidth, int designHeight)
    {
        var scaler = Get<CanvasScaler>();
        (scaler.mode, scaler.referenceSize) = (CanvasScaler.Mode.Expand, new Vector2(designWidth, designHeight));
        // Windows that open next ask for the size.
        CanvasUpdate.Now();
    }

    protected override void Construct()
    {
        modalLayer = new GameObject("ModalLayer", typeof(Image)).GetComponent<Image>();
        modalLayer.transform.SetParent(rectangle, false);
        modalLayer.rectangle.Stretch();
        modalLayer.gameObject.SetActive(false);
    }

    public void CloseAllWindows()
    {
        foreach (UiWindow window in windows.ToArray()) window.Hide();
    }

    internal bool Shows(UiWindow window) => windows.Contains(window);

    internal void Show(UiWindow window)
    {
        windows.Remove(window);
        int above = windows.FindIndex(other => other.sortingOrder > window.sortingOrder);
        windows.Insert(above < 0 ? windows.Count : above, window);
        Arrange();
    }

    internal void Hide(UiWindow window)
    {
        windows.Remove(window);
        Arrange();
    }

    void Arrange()
    {
        UiWindow modal = windows.FindLast(window => window.modal);
        modalLayer.gameObject.SetActive(modal is not null);
        modalLayer.color = modalLayerColor;
        foreach (UiWindow window in windows)
        {
            if (window == modal) modalLayer.transform.SetAsLastSibling();
            window.rectangle.SetAsLastSibling();
        }
    }

    public override void Dispose()
    {
        foreach (UiWindow window in allWindows.ToArray()) window.Dispose();
        base.Dispose();
    }

    /// <summary>Ends the screen with all its windows, and forgets packages, fonts and classes. The next use begins anew, if <see cref="QoppCore.ExUIPackage.ClearAllData"/> is called too.</summary>
    public static void Reset()
    {
        _instance?.Dispose();
        _instance = null;
        UiPackage.RemoveAll();
        UiFonts.Clear();
        UiClasses.Reset();
        modalLayerColor = default;
    }
}
