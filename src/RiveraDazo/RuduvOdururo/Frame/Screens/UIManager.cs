using System.Collections;
using RiveraDazo.Kits;

namespace RuduvOdururoEnter;

/// <summary>Shows layers and dialogs by their classes, and keeps what all of them need. The drag layer of the board is its object, found by name.</summary>
public partial class UIManager : MonoSingleton<UIManager>
{
    /// <summary>Kept for the client; nobody calls them.</summary>
    public Action closeCb, resetCb;

    /// <summary>The level that the client has opened.</summary>
    public int LVid;
    public string timeStamp = "-1";
    public Transform layerRoot;
    [Stored] Transform dlgRoot;
    public float width, height;
    public GameObject caidai;
    public ParticleSystem[] particle3;
    public GameObject buttom;
    public string kong = "<color=#FFFFFF00>kong</color>";
    public int levelId = 1;
    public string fail = "";
    public bool waitTimeShootingBool;

    /// <summary>Height of what a notch takes from the screen, in the canvas's units.</summary>
    public float _top;
    public bool turntableRotateIngBool;
    public Camera camera_UI;
    public Canvas canvas_GameUI;

    readonly ScreenStack stack = new(name => ResourceManager.Instance.GetResource<GameObject>(name));

    public override void Start()
    {
        GetGunInfo();
        GetSkinInfo();
        AppData.Instance.TakeKeys();
        Rect area = ((Rectangle)transform).rect;
        (width, height) = (area.width, area.height);
        _top = width / Screen.width * (Screen.height - Screen.safeArea.height);
        // All of them stand there until they are known.
        canvas_GameUI.enabled = false;
        StartTask(LoadUI());
        AppData data = AppData.Instance;
        levelId = data.CurrentPoint = data.MaxPoint = LVid;
    }

    IEnumerator LoadUI()
    {
        yield return null;
        stack.AddLayers(layerRoot);
        yield return null;
        stack.AddDialogs(dlgRoot);
        canvas_GameUI.enabled = true;
        yield return null;
        ShowDlg<GuideMaskDlg>(null);
        ShowLayer<MainLayer>(null);
        if (RuduvOdururoEnter.Instance.isRetry) ShowLayer<RunLayer>(null);
        TimeInFo();
    }

    public void ShowLayer<T>(object param) where T : BaseLayer => stack.ShowLayer<T>(layerRoot, param);
    public void HideLayer<T>(bool isDestroy) where T : BaseLayer => stack.HideLayer<T>(isDestroy);
    public T GetLayer<T>() where T : BaseLayer => stack.layers.GetValueOrDefault(typeof(T)) as T;
    public void ShowDlg<T>(object param) where T : BaseDlg => stack.ShowDialog<T>(dlgRoot, param);
    public void HideDlg<T>(bool destroy) where T : BaseDlg => stack.HideDialog<T>(destroy);
    public void HideDlg(bool destroy) => stack.HideTop(destroy);
    public bool IsShowDlg() => stack.showsDialog;
    public T GetDlg<T>(int id, bool isShow) where T : BaseDlg => (isShow ? stack.shown.Find(d => (int)((BaseDlg)d).id == id) : stack.dialogs.GetValueOrDefault(typeof(T))) as T;

    /// <summary>Calls once the clip no longer plays. The caller starts it as a task of its own.</summary>
    public IEnumerator AnimListener(ClipPlayer anim, string animName, Action act) => ClipListener.After(anim, animName, act);

    public string SetNumGUI(double num) => ShortNumber.Write(num);

    /// <summary>The end of the run, for the client.</summary>
    public void OnClose(bool isResult)
    {
        Player._instance.gameStart = false;
        RuduvOdururoEnter entry = RuduvOdururoEnter.Instance;
        if (isResult) entry.Finish();
        else entry.Lose();
    }

    public void OnReset()
    {
        GameInfo._instance.DesAllDead();
        GameInfo._instance.StartGame();
    }

    public void Fail(string str) => fail = str;
    public void SetRawImageSize(Texture texture) { }
    public void TimeInFo() { }
}
