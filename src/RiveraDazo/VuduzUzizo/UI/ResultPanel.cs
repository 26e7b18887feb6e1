using vuskVuduzUzizo.Scripts.Vusk;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>After a solved level: what is said to it, and the ways on.</summary>
public class ResultPanel : BasePanel
{
    public override void InitComponents()
    {
        FindComponent<Button>();
        FindComponent<Label>();
    }

    public override void Show(object info)
    {
        GetUIComponent<Label>("Text_Main").text = GameDataMgr.Instance.LevelInfo.TAG;
        GetUIComponent<Label>("Txt_Com").text = I18nUtil.Get("Comp");
        GameMgr.I.PlaySound(false, "Endlihua", 0);
    }

    public override void OnButtonClick(string name)
    {
        GameMgr.I.PlaySound(false, "Click", 0);
        if (name == "Btn_Com") ReturnToHome();
    }

    public void ReturnToHome()
    {
        UIManager.Instance.Hide(UIDefine.ResultPanel);
        VuduzUzizoEnter.Instance.Finish();
    }
}
