/*
 * Finds the widgets of the screen with the buy and start buttons by their paths below the panel.
 * Each is looked up on first use through Widget, which keeps it in the property's own backing
 * field. Awake of the base class calls ButtonRegister, which ties both buttons to virtual handlers
 * that do nothing here; a subclass gives them work by overriding them.
 */
namespace ZoraVurEzororu;

public class ReadyPanelProperty : YBasePanel
{
    public Button BuyBtn_Btn => Widget(ref field, "BuyBtn");
    public Label BuyText_Tex => Widget(ref field, "BuyBtn/BuyText");
    public Image BuyBtnIcon_Ima => Widget(ref field, "BuyBtn/BuyBtnIcon");
    public Label BuyBtnPriceText_Tex => Widget(ref field, "BuyBtn/BuyBtnPriceText");
    public Image BuyBtnMoneyIcon_Ima => Widget(ref field, "BuyBtn/BuyBtnMoneyIcon");
    public Button StartBtn_Btn => Widget(ref field, "StartBtn");
    public Label StartText_Tex => Widget(ref field, "StartBtn/StartText");
    public Image StartBtnIcon_Ima => Widget(ref field, "StartBtn/StartBtnIcon");
    public Label NextWaveEnemyTime_Tex => Widget(ref field, "NextWaveEnemyTime");
    public Rectangle HintEnemyAttack_Rec => Widget(ref field, "HintEnemyAttack");
    public Image HintEnemyAttackBG_Ima => Widget(ref field, "HintEnemyAttack/HintEnemyAttackBG");
    public Image HintEnemyAttackIcon_Ima => Widget(ref field, "HintEnemyAttack/HintEnemyAttackIcon");
    public Label HintEnemyAttackText_Tex => Widget(ref field, "HintEnemyAttack/HintEnemyAttackText");

    /// <summary>
    /// The listeners bind to virtual methods, so a click runs the override without the subclass
    /// registering anything itself.
    /// </summary>
    public override void ButtonRegister()
    {
        BuyBtn_Btn.onClick.AddListener(OnBuyBtnBtnClick);
        StartBtn_Btn.onClick.AddListener(OnStartBtnBtnClick);
    }

    public virtual void OnBuyBtnBtnClick() { }
    public virtual void OnStartBtnBtnClick() { }
}
