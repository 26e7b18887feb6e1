/*
 * Starts the screens and gives the rest of the game one place to show, hide and find them. Start
 * hands the roots of layers and dialogs to a ScreenStack over several frames and then opens
 * MainLayer; the later calls pass through to that stack by class. Beside this it counts frames
 * until the swipe hint is due, and switches the money bar and the reward figure. HideMoveTips must
 * have run before the hint can count, unless moveTipsBool was set elsewhere.
 */
using System.Collections;
using RiveraDazo.Kits;

namespace BrickRunnerEnter;

/// <summary>Shows layers and dialogs by their classes, and what several of them share.</summary>
public class UIManager : MonoSingleton<UIManager>
{
    /// <summary>Frames without a swipe before the hand comes.</summary>
    const int Patience = 599;

    public string timeStamp = "-1";

    /// <summary>Height of what a notch takes from the screen.</summary>
    public float top;
    public Transform layerRoot, dlgRoot;
    public float width, height;
    public bool firstBool = true;
    public GameObject rewardPlayer, topMoney, moveTips;
    /// <summary>
    /// The hand is still to come. HideMoveTips sets it, ShowMoveTips clears it, so the hand comes
    /// once for each HideMoveTips.
    /// </summary>
    public bool moveTipsBool;
    public int moveTipsTime;

    /// <summary>
    /// The manager of resources is looked up only when the stack asks for a name, so it need not
    /// exist yet when this object is made.
    /// </summary>
    readonly ScreenStack stack = new(name => ResourceManager.instance.GetResource<GameObject>(name));

    public Dictionary<Type, ShownLayer> layers => stack.layers;
    public Dictionary<Type, ShownDialog> dlgs => stack.dialogs;
    public BaseLayer showLayer => (BaseLayer)stack.layer;
    public List<ShownDialog> showDlgs => stack.shown;
    Rect area => ((Rectangle)transform).rect;

    public override void Awake()
    {
        base.Awake();
        // Pixels outside the safe area, turned into units of this rectangle. With 750 units on
        // 1500 pixels and 100 pixels lost, it is 750 * 100 / 1500 = 50.
        top = area.width * (Screen.height - Screen.safeArea.height) / Screen.width;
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
        // Last, since the stack must have been given both roots' screens before one is shown.
        ShowLayer<MainLayer>(null);
    }

    public override void Update() => MoveTips();

    public void MoveTips()
    {
        PlayerControl player = PlayerControl.instance;
        // The count stands last in the chain, so a frame counts only during a started run that
        // isn't stopped; a pause keeps the count. The 600th such frame is the first above 599 and
        // shows the hand.
        if (!moveTipsBool || !player.gameStart || player.stopBool || ++moveTipsTime <= Patience) return;
        ShowMoveTips();
    }

    public void ShowLayer<T>(object param) where T : BaseLayer => stack.ShowLayer<T>(layerRoot, param);
    public void HideLayer<T>(bool destroy) where T : BaseLayer => stack.HideLayer<T>(destroy);
    public T GetLayer<T>() where T : BaseLayer => layers.GetValueOrDefault(typeof(T)) as T;
    public void ShowDlg<T>(object param) where T : BaseDlg => stack.ShowDialog<T>(dlgRoot, param, again: true);
    public void HideDlg<T>(bool destroy) where T : BaseDlg => stack.HideDialog<T>(destroy);
    public void HideDlg(bool destroy) => stack.HideTop(destroy);
    /// <summary>
    /// With isShow it searches the shown dialogs by id; without it, it looks up the class among all
    /// dialogs and ignores the id. Null if there is none, or if the one with this id is of another
    /// class.
    /// </summary>
    public T GetDlg<T>(DlgId id, bool isShow) where T : BaseDlg => (isShow ? showDlgs.Find(d => ((BaseDlg)d).id == id) : dlgs.GetValueOrDefault(typeof(T))) as T;
    public bool IsShowDlg() => stack.showsDialog;

    /// <summary>Calls once the clip no longer plays.</summary>
    public IEnumerator AnimListener(ClipPlayer animation, string clipName, Action action) => ClipListener.After(animation, clipName, action);

    /// <summary>
    /// Calls back before it returns, so nested calls run straight through. The callback may be
    /// null.
    /// </summary>
    public void LoadIngAnimBack(string animName, Action callBack, bool showOrHide) => callBack?.Invoke();
    public string SetNumGUI(double value) => ShortNumber.Write(value);

    public void ShowRewardPlayer(bool show)
    {
        if (rewardPlayer != null) rewardPlayer.SetActive(show);
    }

    public void ShowTopMoney(bool show)
    {
        if (topMoney == null) return;
        topMoney.SetActive(show);
        // A bar that was visible already gets no OnEnable, so this call makes it count to the
        // present balance.
        if (show) TopMoney.instance.RefreshMoney();
    }

    public void ShowMoveTips()
    {
        moveTips.SetActive(true);
        moveTipsBool = false;
    }

    public void HideMoveTips()
    {
        (moveTipsTime, moveTipsBool) = (0, true);
        moveTips.SetActive(false);
    }
}
