/*
 * Holds the start screen's skin button and its page of levels, and passes each of the window's
 * steps on to the LevelPanel. InitCtrl has to run before the others, since it finds both.
 */
namespace StackLadderEnter;

public class MainPanel : SingletonMonoBehavior<MainPanel>, IPanel
{
    public Button btnSkin;
    public LevelPanel levelPanel;

    public virtual void InitCtrl()
    {
        btnSkin = Util.GetChildControl<Button>(gameObject, "Root/btnSkin");
        levelPanel = Util.AddMissingComponent<LevelPanel>(transform.Find("Root/level"));
        levelPanel.InitCtrl();
    }

    public virtual void OnPreOpen() => levelPanel.OnPreOpen();
    public virtual void OnOpen() => levelPanel.OnOpen();

    public virtual void InitMsg()
    {
        btnSkin.onClick.AddListener(OnBtnSkinClick);
        levelPanel.InitMsg();
    }

    public virtual void ClearMsg()
    {
        btnSkin.onClick.RemoveListener(OnBtnSkinClick);
        levelPanel.ClearMsg();
    }

    public void OnBtnSkinClick()
    {
        SoundMgr.Instance.PlaySound("click");
        // TopWindow keeps the skin room as its closeWindow until SkinWindow.OnClose hands it null.
        TopWindow.Instance.RefreshBtn(false, true, SkinWindow.Instance);
        WindowMgr.Instance.OpenWindow<SkinWindow>();
    }

    public void OnBtnSetClick() => SoundMgr.Instance.PlaySound("click");
}
