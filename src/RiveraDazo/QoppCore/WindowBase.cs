using ZizedOzoziru.UiKit;

namespace ZizedOzoziru.QoppCore;

/// <summary>A window whose content is an item of a package of the interface. Derived classes find its parts by name in <see cref="DoInit"/>.</summary>
public class WindowBase(string pkgName, string itemName) : UiWindow
{
    // For derived windows.
    public bool mIsMoveOutScreen, mIsLiuHaiDeviceMatch;

    public bool mIsFullScreen = true;

    protected readonly string mPkgName = pkgName, mItemName = itemName;

    /// <summary>Parts whose names begin with "m_".</summary>
    protected readonly Dictionary<string, UiObject> mParams = new();
    protected readonly Dictionary<string, UiController> mController = new();
    protected readonly Dictionary<string, UiTransition> mTransition = new();

    public void ShowWnd()
    {
        ExUIPackage.LoadPackage(mPkgName);
        Init();
        Show();
    }

    protected override void OnInit()
    {
        contentPane = UiPackage.CreateObject(mPkgName, mItemName) as UiGroup;
        OnInitMember();
        // In the middle, whatever its size becomes.
        (rectangle.pivot, rectangle.anchoredPosition, sortingOrder) = (Vector2.one / 2, Vector2.zero, 1);
        SetFrameScreenState();
        DoInit();
    }

    protected virtual void DoInit() { }

    public void OnInitMember()
    {
        if (contentPane is null) return;
        foreach (UiObject child in contentPane.children)
            if (child.name.StartsWith("m_", StringComparison.Ordinal)) mParams.TryAdd(child.name, child);
        foreach (UiController controller in contentPane.controllers) mController.TryAdd(controller.name, controller);
        foreach (UiTransition transition in contentPane.transitions) mTransition.TryAdd(transition.name, transition);
    }

    public void SetFrameScreenState()
    {
        if (!mIsFullScreen) return;
        size = UiRoot.Instance.size;
        if (contentPane?.GetChild("Com_FullScreen") is { } whole) whole.size = size;
    }

    /// <param name="width">Of the notch, in pixels.</param>
    /// <returns>Whether the screen has one.</returns>
    public bool GetDeviceScreenInfo(out float width)
    {
        Device device = SDKCenter.GetDevice();
        width = device.GetNotchWidth();
        return device.HasNotchInScreen();
    }

    // All answer null for an unknown name.
    public UiObject FindObject(string name) => mParams.GetValueOrDefault(name);
    public UiController FindController(string name) => mController.GetValueOrDefault(name);
    public UiTransition FindTransition(string name) => mTransition.GetValueOrDefault(name);
}
