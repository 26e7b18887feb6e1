/*
 * Turns a template path into an open window. The Create overloads end in the one that takes a
 * parent; it asks the game's resource loader for the template, and Open then copies mask and
 * window, hands over the callbacks and calls Init. InitCanvas has to run first, as it finds the
 * canvas that the shorter overloads use. Windows remove themselves from the list of open ones when
 * they close.
 */
using RiveraDazo.Kits;

namespace GoodMiner;

/// <summary>Opens windows from their templates, on the game's canvas or over everything.</summary>
public class UIManager : LazySingleton<UIManager>, IUIManager
{
    /// <summary>Needed by windows with a mask; it has an image and a <see cref="UIMask"/>.</summary>
    public GameObject prefabUIMask;

    /// <summary>The open ones, in the order of their opening.</summary>
    internal readonly List<IUIMonoBehaviour> panels = new();
    readonly Dictionary<string, IUIObject> dic = new();

    /// <summary>The last one that was opened.</summary>
    IUIMonoBehaviour panel;

    public Canvas MainCanvas { get; private set; }
    public Transform MainCanvasTransform => MainCanvas.transform;
    public Canvas AlertCanvas { get; private set; }
    public Transform AlertCanvasTransform => AlertCanvas.transform;

    public void InitCanvas()
    {
        // May be called again for a new scene: the alert canvas is kept while it lives, the main
        // one is looked up each time.
        if (AlertCanvas == null)
        {
            var alerts = new GameObject("AlertCanvas");
            alerts.AddComponent<CanvasManager>();
            AlertCanvas = alerts.GetComponent<Canvas>();
            AlertCanvas.mode = CanvasMode.Overlay;
        }
        else AlertCanvas.GetComponent<CanvasManager>().SetCamera(null);

        GameObject main = GameObject.Find("UICanvas");
        // Only a warning: MainCanvas then stays what it was, which is null on a first call.
        if (main == null) Log.Warning("this scene must contains 'UICanvas");
        else MainCanvas = main.GetComponent<Canvas>();
    }

    public IUIMonoBehaviour Create(string path) => Create(path, null, PanelMaskMode.None, null);

    public IUIMonoBehaviour Create(string path, object param, PanelMaskMode maskMode, Action<object> closedCallback) =>
        Create(path, param, maskMode, MainCanvas, closedCallback);

    public IUIMonoBehaviour Create(string path, object param, PanelMaskMode maskMode, Canvas canvas, Action<object> closedCallback) =>
        Create(path, param, maskMode, canvas, closedCallback, null);

    public IUIMonoBehaviour Create(string path, object param, PanelMaskMode maskMode, Canvas canvas, Action<object> closedCallback, Action<object> openCallback) =>
        Create(path, param, maskMode, canvas.transform, closedCallback, openCallback);

    /// <returns>Null while the template has not come; the window opens once it has.</returns>
    public IUIMonoBehaviour Create(string path, object param, PanelMaskMode maskMode, Transform parent, Action<object> closedCallback, Action<object> openCallback)
    {
        // Cleared first because the loader decides what is returned: if it calls back at once,
        // Open has set the field by the return; if later, the caller gets null.
        panel = null;
        GoldMinerEnter.Instance.resourceLoader(path, asset =>
        {
            if (asset is GameObject template) Open(template, param, maskMode, parent, closedCallback, openCallback);
            else Log.Error("The window '" + path + "' is missing");
        });
        return panel;
    }

    void Open(GameObject template, object param, PanelMaskMode maskMode, Transform parent, Action<object> closedCallback, Action<object> openCallback)
    {
        // First, so that it lies behind the window.
        GameObject mask = maskMode == PanelMaskMode.None ? null : Copy(prefabUIMask, parent);
        GameObject window = Copy(template, parent);
        // A template without a window component gets a plain UIMonoBehaviour, so that it can still
        // be closed and waited for.
        IUIMonoBehaviour opened = panel = window.GetComponent<IUIMonoBehaviour>() ?? window.AddComponent<UIMonoBehaviour>();
        if (mask != null) opened.InitMask(mask, maskMode == PanelMaskMode.ClickDisappear);
        opened.InitOpenCallback(openCallback);
        opened.InitClosedCallback(closedCallback);
        // After the mask and the callbacks, because Init itself invokes the open callback.
        opened.Init(param);
        if (!panels.Contains(opened)) panels.Add(opened);
    }

    public void Release(string path) => dic.Remove(path);

    public Dictionary<string, IUIObject> GetAllPanel() => dic;
    /// <summary>
    /// The live list, not a copy: closing a window takes it out, so a loop that closes windows must
    /// run over a copy.
    /// </summary>
    public List<IUIMonoBehaviour> GetAllPanelList() => panels;
    public int GetPanelCount() => dic.Count;
    /// <summary>
    /// Still the last one after it has closed, and null while a template is awaited.
    /// </summary>
    public IUIMonoBehaviour GetPanel() => panel;
}
