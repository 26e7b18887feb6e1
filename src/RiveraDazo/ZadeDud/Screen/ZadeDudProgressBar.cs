using System.Globalization;

namespace RiveraDazo.ZadeDud;

/// <summary>The player's number beside that of the boss.</summary>
public class ZadeDudProgressBar : Component
{
    const float Counting = 1;

    /// <summary>Kept for the templates.</summary>
    public Image fill;

    /// <summary>Always shows a whole number: it is read back.</summary>
    public Label playerNum;
    public Label bossNum;
    Tween t;

    public void SetBossFight(int fight) => bossNum.text = fight.ToString();

    public void UpdateFill(int current)
    {
        int shown = int.Parse(playerNum.text, CultureInfo.InvariantCulture);
        t?.Stop();
        if (current == 0) playerNum.text = "0";
        else t = Tweens.To(() => shown, number => playerNum.text = (shown = number).ToString(), current, Counting).Ease(Ease.ExpoOut).TiedTo(playerNum.gameObject);
    }
}
