/*
 * Labels a die with what one eye is worth and hands its type to the dialog when clicked.
 */
namespace RunAndShootEnter;

/// <summary>A die to choose.</summary>
public class DiceAwardItem : Component
{
    /// <summary>A <see cref="PlayerController.DiceAwardType"/>.</summary>
    public int diceType;
    public Label diceText;
    public DiceAwardDlg diceDlg;

    static readonly string[] names = ["攻击骰子", "血量骰子", "恢复骰子"];

    public override void OnEnable()
    {
        // Written at each enabling, so it follows the hero's present percentages.
        if (diceType < names.Length) diceText.text = string.Format(RunAndShootEnter.Instance.dice, DiceAwardDlg.PercentOf(diceType));
    }

    public void Btn_OnSelectClick()
    {
        diceDlg.OnSelectAward(diceType);
        // Types without a name here are chosen all the same, but not counted.
        if (diceType < names.Length) SDKControl.Instance.DoStatistics("008_选择骰子的次数", names[diceType]);
    }
}
