using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>Shows layers and dialogs by their classes, and begins the game once all of them are known.</summary>
public partial class UIManager : MonoSingleton<UIManager>
{
    public string timeStamp = "-1";

    /// <summary>Height of what a notch takes from the screen.</summary>
    public float top;
    public Transform layerRoot, dlgRoot;
    public Dictionary<Type, BaseLayer> layers = new();
    public Dictionary<Type, BaseDlg> dlgs = new();
    public BaseLayer showLayer;

    /// <summary>In the order of showing. Kept: one that is shown twice stands here twice.</summary>
    [NotStored] public List<BaseDlg> showDlgs = new();
    public float width, height;
    public bool firstBool = true;
    public ClipPlayer loadIngAnim;
    public Camera uiCamera;

    /// <summary>Pictures by the numbers of heroes and weapons.</summary>
    public List<Sprite> heroList = new(), weaponIcon = new();

    Rect area => ((Rectangle)transform).rect;

    public override void Awake()
    {
        base.Awake();
        top = area.width / Screen.width * (Screen.height - Screen.safeArea.height);
    }

    public override void Start()
    {
        (width, height) = (area.width, area.height);
        StartTask(LoadUI());
    }

    IEnumerator LoadUI()
    {
        yield return null;
        Register(layerRoot, layers);
        yield return null;
        Register(dlgRoot, dlgs);
        yield return null;
        if (AppData.instance.teaching < 4) ChangeInit(ChangeAnimType.open, () => StartTask(Teaching()));
        else ShowLayer<MainNewLayer>(null);
    }

    static void Register<T>(Transform root, Dictionary<Type, T> known) where T : Component
    {
        foreach (T found in root.GetComponentsInChildren<T>(true))
            if (known.TryAdd(found.GetType(), found)) found.gameObject.SetActive(false);
    }

    /// <summary>The levels with lessons begin without the layer before them.</summary>
    IEnumerator Teaching()
    {
        ShowTopMoney(true);
        DatasInfo.instance.skillChoose = false;
        Log.Info("教学...");
        ScenesInfo scenes = ScenesInfo.instance;
        PlayerControl player = PlayerControl.instance;
        AppData.instance.lv_Id = scenes.lv_Id;
        player.mCamera.gameObject.SetActive(true);
        scenes.scenesId = scenes.killNum = scenes.totaldamage = scenes.themeIndex = 0;
        scenes.allLv = AppData.instance.scenesLevelAll[0];
        ShowDlg<RunDlg>(null);
        RunDlg run = RunDlg.instance;
        run.RefreshNowLv();
        player.Recovery();
        firstBool = false;
        player.Init(0);
        run.Init();
        player.HideShield();
        yield return Wait.Seconds(1);
        player.mCameraMove(run.StartGame, CameraState.End);
    }

    T Make<T>(Transform root, string complaint) where T : Component
    {
        GameObject template = ResourceManager.instance.GetResource<GameObject>(typeof(T).Name);
        if (template != null) return Copy(template, root).GetComponent<T>();
        Log.Error(complaint + typeof(T).Name);
        return null;
    }

    public void ShowLayer<T>(object obj) where T : BaseLayer
    {
        if (showLayer != null) showLayer.OnHide();
        showLayer = null;
        if (!layers.TryGetValue(typeof(T), out BaseLayer layer))
        {
            layer = Make<T>(layerRoot, "Not Find Layer:");
            if (layer == null) return;
            layers[typeof(T)] = layer;
        }
        showLayer = layer;
        layer.OnShow(obj);
    }

    public void HideLayer<T>(bool isDestroy) where T : BaseLayer
    {
        if (!layers.TryGetValue(typeof(T), out BaseLayer layer)) return;
        layer.OnHide();
        if (showLayer == layer) showLayer = null;
        if (!isDestroy) return;
        layers.Remove(typeof(T));
        Destroy(layer.gameObject);
    }

    public void ShowDlg<T>(object obj) where T : BaseDlg
    {
        if (!dlgs.TryGetValue(typeof(T), out BaseDlg dialog))
        {
            dialog = Make<T>(dlgRoot, "Not Find dlg:");
            if (dialog == null) return;
            dlgs[typeof(T)] = dialog;
        }
        dialog.OnShow(obj);
        showDlgs.Add(dialog);
    }

    public void HideDlg<T>(bool destroy) where T : BaseDlg => Hide(showDlgs.FindIndex(d => d.GetType() == typeof(T)), destroy);
    public void HideDlg(bool destroy) => Hide(showDlgs.FindLastIndex(d => d.gameObject.activeInHierarchy), destroy);

    void Hide(int index, bool destroy)
    {
        if (index < 0) return;
        BaseDlg dialog = showDlgs[index];
        dialog.OnHide();
        showDlgs.RemoveAt(index);
        if (!destroy) return;
        dlgs.Remove(dialog.GetType());
        Destroy(dialog.gameObject);
    }

    public bool IsShowDlg() => showDlgs.Exists(d => d.gameObject.activeInHierarchy);
    public T GetLayer<T>() where T : BaseLayer => layers.GetValueOrDefault(typeof(T)) as T;
    public T GetDlg<T>(DlgId id, bool isShow) where T : BaseDlg => (isShow ? showDlgs.Find(d => d.id == id) : dlgs.GetValueOrDefault(typeof(T))) as T;

    /// <summary>Calls once the clip no longer plays.</summary>
    public IEnumerator AnimListener(ClipPlayer anim, string animName, Action act)
    {
        while (anim.IsPlaying(animName)) yield return null;
        act?.Invoke();
    }

    public void ShowRewardPlayer(bool show) { }
    public void ShowTopMoney(bool show) { }
}
