/*
 * Keeps the open panels in a dictionary by name and runs them from loading to closing. The
 * constructor loads the canvas and then its camera; until the canvas has arrived the layers are
 * null. The Open methods close a panel of the same name and go through Load, which copies the
 * template, registers the panel and places it before the caller's step runs. Show, Hide, ReFresh
 * and Close work on registered panels only, so a panel still loading is unknown to them. Small
 * widgets bypass the dictionary and come from Pool.
 */
namespace vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI;

/// <summary>Opens panels by name, one of each, on three layers of one canvas.</summary>
public class UIManager : BaseManager<UIManager>
{
    readonly Dictionary<string, BasePanel> panels = new();
    Transform bot, mid, top;
    Camera _UICamera;
    GameObject obj, cameraOwner;

    public Camera UICamera => _UICamera;

    public UIManager() => ResMgr.Instance.LoadAsync<GameObject>("UI/MainUI", template =>
    {
        obj = Copy(template);
        obj.name = "MainUI";
        Persist(obj);
        (bot, mid, top) = (obj.transform.Find("Bot"), obj.transform.Find("Mid"), obj.transform.Find("Top"));
        // Asked for only now because LookThrough needs the canvas on obj.
        ResMgr.Instance.LoadAsync<GameObject>("UI/UICamera", LookThrough);
    });

    void LookThrough(GameObject template)
    {
        cameraOwner = Copy(template);
        _UICamera = cameraOwner.GetComponent<Camera>();
        Persist(cameraOwner);
        var canvas = obj.GetComponent<Canvas>();
        canvas.mode = CanvasMode.Camera;
        canvas.worldCamera = _UICamera;
    }

    /// <summary>Repaints all panels whenever "ReFreshUI" is told.</summary>
    public void Init()
    {
        // Removing first keeps a repeated Init from adding a second listener, which would repaint
        // everything twice.
        EventManager.Instance.RemoveListener("ReFreshUI", ReFreshAll);
        EventManager.Instance.AddListener("ReFreshUI", ReFreshAll);
    }

    public Transform GetLayer(UILayer layer) => layer switch { UILayer.bot => bot, UILayer.mid => mid, UILayer.top => top, _ => null };

    void Load<T>(string name, UILayer layer, Action<T> arrived) where T : BasePanel => ResMgr.Instance.LoadAsync<GameObject>("UI/" + name, template =>
    {
        if (template == null) return;
        GameObject made = Copy(template);
        var panel = made.GetComponent<T>();
        // Two loads of one name may be under way together, as Close cannot reach a panel that has
        // not arrived. The first to arrive is kept; the later copy is destroyed and its arrived
        // step, with its info, never runs.
        if (!panels.TryAdd(name, panel))
        {
            Log.Error("The panel " + name + " is there already");
            Destroy(made);
            return;
        }
        made.name = name;
        // Without a layer the panel is still registered, but stays outside the canvas.
        if (GetLayer(layer).Exists(out Transform parent)) made.transform.SetParent(parent, keepWorldPose: false);
        made.transform.localScale = Vector3.one;
        var place = (Rectangle)made.transform;
        // With both offsets zero the panel's edges lie exactly on its anchors.
        place.offsetMin = place.offsetMax = Vector2.zero;
        arrived(panel);
    });

    /// <summary>Makes a panel and leaves it hidden.</summary>
    public void LoadAsync<T>(string name, UILayer layer, Action<T> callback) where T : BasePanel => Load<T>(name, layer, panel =>
    {
        panel.gameObject.SetActive(false);
        // Widgets must be filed before ReFresh, which may look them up.
        panel.InitComponents();
        panel.ReFresh();
        callback?.Invoke(panel);
    });

    /// <summary>Makes a panel anew and shows it.</summary>
    public void Open<T>(string name, UILayer layer, object info) where T : BasePanel
    {
        // Frees the name, or Load would reject the new panel as a duplicate.
        Close(name, null);
        LoadAsync<T>(name, layer, panel =>
        {
            panel.gameObject.SetActive(true);
            panel.Open(info);
        });
    }

    /// <summary>The same without hiding and repainting it first.</summary>
    public void OpenImmediately<T>(string name, UILayer layer, object info) where T : BasePanel
    {
        Close(name, null);
        Load<T>(name, layer, panel =>
        {
            panel.InitComponents();
            panel.Open(info);
        });
    }

    /// <summary>Shows the panel that is there, or opens one.</summary>
    public void OpenSafe<T>(string name, UILayer layer, object info) where T : BasePanel
    {
        // A panel that is already there never gets info, since Show passes null to it; info counts
        // only when one is made.
        if (!Show(name)) Open<T>(name, layer, info);
    }

    public void OpenSafeImmediately<T>(string name, UILayer layer, object info) where T : BasePanel
    {
        if (!Show(name)) OpenImmediately<T>(name, layer, info);
    }

    public bool Show(string name)
    {
        if (!panels.TryGetValue(name, out BasePanel panel)) return false;
        panel.gameObject.SetActive(true);
        panel.Show(null);
        return true;
    }

    public void Hide(string name)
    {
        if (!panels.TryGetValue(name, out BasePanel panel)) return;
        panel.gameObject.SetActive(false);
        panel.Hide(null);
    }

    public void Close(string name, object info)
    {
        if (!panels.TryGetValue(name, out BasePanel panel)) return;
        // The panel is still registered while its own Close runs, so GetPanel finds it until the
        // next line.
        panel.Close(info);
        panels.Remove(name);
    }

    public void Close(string[] names)
    {
        foreach (string name in names) Close(name, null);
    }

    /// <returns>Null when it is not open.</returns>
    public T GetPanel<T>(string name) where T : BasePanel => panels.TryGetValue(name, out BasePanel panel) ? (T)panel : null;

    public bool ReFresh(string name)
    {
        if (!panels.TryGetValue(name, out BasePanel panel)) return false;
        panel.ReFresh();
        return true;
    }

    public bool AutoFresh(string name, bool auto)
    {
        if (!panels.TryGetValue(name, out BasePanel panel)) return false;
        panel.AutoReFresh(auto);
        return true;
    }

    public void ReFreshAll()
    {
        // Goes through a copy, because a ReFresh that adds a panel would otherwise break the
        // enumeration.
        foreach (BasePanel panel in panels.Values.ToArray()) panel.ReFresh();
    }

    /// <summary>Lends a small widget, such as the title.</summary>
    public void Create(string name, UILayer layer, Action<GameObject> callBack)
    {
        // While the canvas is not there yet, nothing is lent and callBack is not called.
        if (GetLayer(layer).Exists(out Transform parent)) Pool.Instance.Get("UI/", name, true, parent, callBack);
    }

    public void Destory(GameObject uiObject) => Pool.Instance.Push(uiObject);

    public void OnDestroy()
    {
        // The event manager would otherwise keep this instance alive and go on calling it.
        EventManager.Instance.RemoveListener("ReFreshUI", ReFreshAll);
        // The panels' own Close is not called here; those under a layer go down with obj.
        panels.Clear();
        _UICamera = null;
        if (obj != null) DestroyNow(obj);
        if (cameraOwner != null) DestroyNow(cameraOwner);
        Instance = null;
    }
}
