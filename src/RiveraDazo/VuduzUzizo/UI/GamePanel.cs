using vuskVuduzUzizo.Scripts.Vusk;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>The frame around a level: its number, and the way out.</summary>
public class GamePanel : BasePanel
{
    public override void InitComponents()
    {
        FindComponent<Button>();
        FindComponent<Label>();
    }

    public override void Show(object info) => GetUIComponent<Label>("Txt_Title").text = I18nUtil.Get("Quiz") + GameDataMgr.Instance.LevelIndex;

    public override void OnButtonClick(string name)
    {
        GameMgr.I.PlaySound(false, "Click", 0);
        if (name != "Btn_Return") return;
        EventManager.Instance.TriggerEvent(EventDefine.CANCEL_LEVEL);
        GameMgr.I.HideTitle();
        UIManager.Instance.Hide(UIDefine.GamePanel);
        LevelMgr.Instance.CloseCur();
        VuduzUzizoEnter.Instance.Close();
    }
}
