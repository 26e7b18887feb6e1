namespace RuduvOdururoEnter;

/// <summary>Opens a dialog, or the rooms, by the name of its class.</summary>
public class DialogButton : Component
{
    static readonly Dictionary<string, Action> dialogs = new()
    {
        ["AdSpeedDlg"] = Show<AdSpeedDlg>, ["DiceDlg"] = Show<DiceDlg>, ["MaskDlg"] = Show<MaskDlg>,
        ["ScenePack"] = () => FindObject<ScenePack>(inactiveToo: true).gameObject.SetActive(true),
    };

    public string dialog = "";

    static void Show<T>() where T : BaseDlg => UIManager.Instance.ShowDlg<T>(null);

    public void Open()
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        dialogs[dialog]();
    }
}
