/*
 * Finds the widgets of the top bar by path, each on first use, and keeps them. Three groups and
 * the pause button lie directly below the panel: money, the wall's health and the number of
 * enemies. What GamePanel does to a group's root reaches its children as well, so moving a child
 * in the template changes both its path and what it follows.
 */
namespace ZoraVurEzororu;

public class GamePanelProperty : YBasePanel
{
    public Rectangle Money_Rec => Widget(ref field, "Money");
    public Image MoneyBG_Ima => Widget(ref field, "Money/MoneyBG");
    /// <summary>
    /// Number and coin are children of MoneyBG, whose width GamePanel sets anew with each amount.
    /// </summary>
    public Label MoneyNumber_Tex => Widget(ref field, "Money/MoneyBG/MoneyNumber");
    public Image MoneyIcon_Ima => Widget(ref field, "Money/MoneyBG/MoneyIcon");
    public Rectangle PlayerHp_Rec => Widget(ref field, "PlayerHp");
    public Image PlayerHpBG_Ima => Widget(ref field, "PlayerHp/PlayerHpBG");
    public Image PlayerHpBG2_Ima => Widget(ref field, "PlayerHp/PlayerHpBG2");
    public Image CurrentHp_Ima => Widget(ref field, "PlayerHp/CurrentHp");
    public Image PlayerIcon_Ima => Widget(ref field, "PlayerHp/PlayerIcon");
    public Label HpNumber_Tex => Widget(ref field, "PlayerHp/HpNumber");
    public Label Line_Tex => Widget(ref field, "PlayerHp/Line");
    /// <summary>
    /// The level and wave titles hang below PlayerHp, so they shrink and move with it on a tablet.
    /// EnemyNumber is a root of its own and has to be fitted separately.
    /// </summary>
    public Rectangle Title_Level_Rec => Widget(ref field, "PlayerHp/Title_Level");
    public Label Level_1_Tex => Widget(ref field, "PlayerHp/Title_Level/Level_1");
    public Label Level_2_Tex => Widget(ref field, "PlayerHp/Title_Level/Level_2");
    public Rectangle Title_Wave_Rec => Widget(ref field, "PlayerHp/Title_Wave");
    public Label Wave_1_Tex => Widget(ref field, "PlayerHp/Title_Wave/Wave_1");
    public Label Wave_2_Tex => Widget(ref field, "PlayerHp/Title_Wave/Wave_2");
    public Rectangle EnemyNumber_Rec => Widget(ref field, "EnemyNumber");
    public Image EnemyIcon_Ima => Widget(ref field, "EnemyNumber/EnemyIcon");
    public Image EnemyNumberBG_Ima => Widget(ref field, "EnemyNumber/EnemyNumberBG");
    public Label EnemyText_Tex => Widget(ref field, "EnemyNumber/EnemyText");
    public Button Pause_Btn => Widget(ref field, "Pause");

    public override void ButtonRegister() => Pause_Btn.onClick.AddListener(OnPauseBtnClick);

    public virtual void OnPauseBtnClick() { }
}
