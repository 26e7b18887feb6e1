namespace RiveraDazo.Kits.Launch;

/// <summary>Opens and closes a game's windows, known by the names of their classes.</summary>
public class WindowMgr<TCopy> : LazySingleton<WindowMgr<TCopy>> where TCopy : ILaunchCopy
{
    /// <summary>All that were asked for. One that could not be made is null, and is not tried again.</summary>
    readonly Dictionary<string, BaseWindow<TCopy>> allList = new();

    /// <summary>In the order they were opened.</summary>
    readonly List<string> openList = new();
    readonly List<MaskItemView> maskItemViewList = new();

    public void Init() { }

    /// <summary>For games that begin anew by stopping all tweens: before that, or a window that is just closing would stay on the screen.</summary>
    public void EndClosings()
    {
        foreach (BaseWindow<TCopy> window in allList.Values.ToArray())
            if (window != null) window.EndClosing();
    }

    /// <summary>The game ends: its windows go with its main object, and none of them hears messages any more.</summary>
    public void Clear()
    {
        foreach (BaseWindow<TCopy> window in allList.Values.ToArray())
        {
            if (window == null) continue;
            if (TCopy.closesWindows) window.CloseWindow();
            else window.Clear();
        }
        allList.Clear();
        openList.Clear();
        maskItemViewList.Clear();
    }

    public BaseWindow<TCopy> GetWindow(string name)
    {
        if (!allList.TryGetValue(name, out BaseWindow<TCopy> window)) allList[name] = window = InstantiateWin(name);
        return window;
    }

    BaseWindow<TCopy> InstantiateWin(string name)
    {
        GameObject template = LocalAssetMgr<TCopy>.Instance.Load_UI(name);
        if (template == null)
        {
            Log.Error($"无法获得窗口{name}资源！");
            return null;
        }
        // Beside the template, where all is switched off: it must not wake before it is shown.
        GameObject made = Copy(template, template.transform.parent);
        made.name = "Win_" + name;
        made.SetActive(false);
        var window = made.GetComponent<BaseWindow<TCopy>>();
        if (window == null)
        {
            Log.Error("预制上没有挂对应的脚本:" + name);
            return null;
        }
        WinSetParent(window);
        if (TCopy.hasOldWindows)
        {
            // They know their parts from the start, before they are asked to prepare for opening.
            made.SetActive(true);
            made.SetActive(false);
        }
        return window;
    }

    public void WinSetParent(BaseWindow<TCopy> window) => UIRootTwoD<TCopy>.Instance.SortWindow(window.transform, window.windowInfo.windowType);

    BaseWindow<TCopy> Need(string name)
    {
        BaseWindow<TCopy> window = GetWindow(name);
        if (window == null) Log.Error("open window fail window is null " + name);
        return window;
    }

    public void OpenWindow<T>() where T : BaseWindow<TCopy>
    {
        string name = typeof(T).Name;
        BaseWindow<TCopy> window = Need(name);
        if (window == null || window.hasOpen) return;
        if (window.windowInfo.group != 0) CloseGroupWindow(window.windowInfo.group);
        openList.Add(name);
        window.transform.SetAsLastSibling();
        window.DoOpen();
    }

    public void CloseWindow<T>() where T : BaseWindow<TCopy> => CloseWindow(typeof(T).Name);

    public void CloseWindow(string winName)
    {
        BaseWindow<TCopy> window = Need(winName);
        if (window == null || !window.hasOpen) return;
        openList.Remove(winName);
        window.DoClose(true);
    }

    public void CloseGroupWindow(int group)
    {
        foreach (string name in openList.ToArray())
        {
            BaseWindow<TCopy> window = GetWindow(name);
            if (window.windowInfo.group == group && !(TCopy.keepsTips && window.windowInfo.windowType == WindowType.Tips)) window.CloseWindow();
        }
    }

    /// <summary>Puts a mask behind a window.</summary>
    /// <returns>Null when the game has no template for it.</returns>
    public MaskItemView GetMaskView(Transform winTR)
    {
        MaskItemView view = maskItemViewList.Find(v => v.State == UIMaskState.None);
        if (view is null)
        {
            GameObject template = LocalAssetMgr<TCopy>.Instance.Load_UIPrefab(TCopy.windowMask);
            if (template == null) return null;
            maskItemViewList.Add(view = new MaskItemView(Copy(template)));
        }
        view.SetData(winTR);
        return view;
    }
}
