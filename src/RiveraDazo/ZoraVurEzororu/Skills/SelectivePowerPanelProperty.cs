/*
 * Gives SelectivePowerPanel its widgets by their paths below the panel. Each getter passes its own
 * backing field by reference to Widget, and a renamed or moved object needs its path changed here.
 */
namespace ZoraVurEzororu;

public class SelectivePowerPanelProperty : YBasePanel
{
    public Image PanelBG_Ima => Widget(ref field, "PanelBG");
    public Image TitleBG_Ima => Widget(ref field, "TitleBG");
    public Label TitleText_Tex => Widget(ref field, "TitleBG/TitleText");
    public Label TitleText2_Tex => Widget(ref field, "TitleBG/TitleText2");
    public Rectangle Power_Rec => Widget(ref field, "Power");
    public Rectangle PowerItem1_Rec => Widget(ref field, "Power/PowerItem1");
    public Rectangle PowerItem2_Rec => Widget(ref field, "Power/PowerItem2");
    public Rectangle PowerItem3_Rec => Widget(ref field, "Power/PowerItem3");
    public Rectangle ProfessionalDisplayOfSoldiers_Rec => Widget(ref field, "ProfessionalDisplayOfSoldiers");
}
