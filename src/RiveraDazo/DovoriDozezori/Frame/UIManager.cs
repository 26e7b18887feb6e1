/*
 * Keeps layers and dialogs in a ScreenStack keyed by class, which gets templates by name from
 * ResourceManager. Start measures the area and runs LoadUI, which registers what lies under the
 * two roots over a few frames. It then takes one of two ways into a run: Teaching for lesson
 * levels, MainNewLayer for the others. The Show, Hide and Get methods pass requests on to the
 * stack or search its collections.
 */
using System.Collections;
using RiveraDazo.Kits;

namespace DovoriDozezoriEnter;

/// <summary>Shows layers and dialogs by their classes, and begins the game once all of them are known.</summary>
public partial class UIManager : MonoSingleton<UIManager>
{
    public string timeStamp = "-1";

    /// <summary>Height of what a notch takes from the screen.</summary>
    public float top;
    public Transform layerRoot, dlgRoot;
    public float width, height;
    public bool firstBool = true;
    public ClipPlayer loadIngAnim;
    public Camera uiCamera;

    /// <summary>Pictures by the numbers of heroes and weapons.</summary>
    public List<Sprite> heroList = new(), weaponIcon = new();

    readonly ScreenStack stack = new(name => ResourceManager.instance.GetResource<GameObject>(name));

    public Dictionary<Type, ShownLayer> layers => stack.layers;
    public Dictionary<Type, ShownDialog> dlgs => stack.dialogs;
    /// <summary>
    /// A layer below layerRoot has to derive from BaseLayer, or this cast throws once that layer is
    /// the current one.
    /// </summary>
    public BaseLayer showLayer => (BaseLayer)stack.layer;
    public List<ShownDialog> showDlgs => stack.shown;
    Rect area => ((Rectangle)transform).rect;

    public override void Awake()
    {
        base.Awake();
        // Converts pixels to this rectangle's units: an area 1080 wide on a screen of 540 pixels,
        // with 50 pixels cut off, gives 100.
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
        stack.AddLayers(layerRoot);
        yield return null;
        stack.AddDialogs(dlgRoot);
        yield return null;
        // DovoriDozezoriLevelEnter.Init writes 1 or 2 here for the first two levels and 5 for the
        // rest, so it must have run by now; otherwise the value from the record decides.
        if (AppData.instance.teaching < 4) ChangeInit(ChangeAnimType.open, () => StartTask(Teaching()));
        else ShowLayer<MainNewLayer>(null);
    }

    /// <summary>The levels with lessons begin without the layer before them.</summary>
    IEnumerator Teaching()
    {
        ShowTopMoney(true);
        DatasInfo.instance.skillChoose = false;
        Log.Info("教学...");
        ScenesInfo scenes = ScenesInfo.instance;
        PlayerControl player = PlayerControl.instance;
        // No splitting by scene is needed: lessons belong to levels 1 and 2, where the client's
        // number is also the number within scene 0.
        AppData.instance.lv_Id = scenes.lv_Id;
        player.mCamera.gameObject.SetActive(true);
        scenes.scenesId = scenes.killNum = scenes.totaldamage = scenes.themeIndex = 0;
        scenes.allLv = AppData.instance.scenesLevelAll[0];
        // Comes before RunDlg.instance is read, since the following steps use that instance
        // without a null check.
        ShowDlg<RunDlg>(null);
        RunDlg run = RunDlg.instance;
        run.RefreshNowLv();
        player.Recovery();
        firstBool = false;
        player.Init(0);
        run.Init();
        player.HideShield();
        yield return Wait.Seconds(1);
        // StartGame travels as the camera move's callback, so the run is fully set up a second
        // earlier but not started by this method itself.
        player.mCameraMove(run.StartGame, CameraState.End);
    }

    public void ShowLayer<T>(object obj) where T : BaseLayer => stack.ShowLayer<T>(layerRoot, obj);
    public void HideLayer<T>(bool isDestroy) where T : BaseLayer => stack.HideLayer<T>(isDestroy);
    public void ShowDlg<T>(object obj) where T : BaseDlg => stack.ShowDialog<T>(dlgRoot, obj, again: true);
    public void HideDlg<T>(bool destroy) where T : BaseDlg => stack.HideDialog<T>(destroy);
    public void HideDlg(bool destroy) => stack.HideTop(destroy);
    public bool IsShowDlg() => stack.showsDialog;
    public T GetLayer<T>() where T : BaseLayer => layers.GetValueOrDefault(typeof(T)) as T;
    /// <summary>
    /// With isShow it searches only the shown dialogs and goes by id, so a dialog's id field must
    /// fit its class. Without it the id is ignored and T alone decides, hidden dialogs included,
    /// which is why App.CheckTime tests activeInHierarchy itself. Either way the result is null
    /// when nothing fits.
    /// </summary>
    public T GetDlg<T>(DlgId id, bool isShow) where T : BaseDlg => (isShow ? showDlgs.Find(d => ((BaseDlg)d).id == id) : dlgs.GetValueOrDefault(typeof(T))) as T;

    /// <summary>Calls once the clip no longer plays.</summary>
    public IEnumerator AnimListener(ClipPlayer anim, string animName, Action act) => ClipListener.After(anim, animName, act);

    public void ShowRewardPlayer(bool show) { }
    public void ShowTopMoney(bool show) { }
}
