/*
 * Finds the widgets of the battle screen by path on first use. The light and its path hang below
 * RetardButton, so they are seen only while that button is. ButtonRegister ties both buttons to
 * empty virtual handlers, which BattlePanel overrides.
 */
namespace ZoraVurEzororu;

public class BattlePanelProperty : YBasePanel
{
    public Button AccelerationButton_Btn => Widget(ref field, "AccelerationButton");
    public Button RetardButton_Btn => Widget(ref field, "RetardButton");
    public Label DoubleText_Tex => Widget(ref field, "RetardButton/DoubleText");
    public Rectangle DoubleSpeedEffect_Rec => Widget(ref field, "RetardButton/DoubleSpeedEffect");
    public Rectangle DoubleSpeedEffectPath_Rec => Widget(ref field, "RetardButton/DoubleSpeedEffectPath");
    public Label HintText_Tex => Widget(ref field, "HintText");

    public override void ButtonRegister()
    {
        AccelerationButton_Btn.onClick.AddListener(OnAccelerationButtonBtnClick);
        RetardButton_Btn.onClick.AddListener(OnRetardButtonBtnClick);
    }

    public virtual void OnAccelerationButtonBtnClick() { }
    public virtual void OnRetardButtonBtnClick() { }
}
