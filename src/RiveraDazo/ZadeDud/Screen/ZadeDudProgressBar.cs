using System.Globalization;

namespace RiveraDazo.ZadeDud;

/// <summary>The player's number beside that of the boss, which is red until he has more.</summary>
public class ZadeDudProgressBar : Component
{
    const float Counting = 1;
    static readonly Color danger = new(1, 0.55f, 0.5f);

    /// <summary>Kept for the templates.</summary>
    public Image fill;

    /// <summary>Always shows a whole number: it is read back.</summary>
    public Label playerNum;
    public Label bossNum;
    Tween t;
    int player, boss;

    public void SetBossFight(int fight)
    {
        bossNum.text = (boss = fight).ToString();
        Warn();
    }

    void Warn() => bossNum.color = player > boss ? Color.white : danger;

    public void UpdateFill(int current)
    {
        int shown = int.Parse(playerNum.text, CultureInfo.InvariantCulture);
        t?.Stop();
        player = current;
        Warn();
        if (current == 0) playerNum.text = "0";
        else t = Tweens.To(() => shown, number => playerNum.text = (shown = number).ToString(), current, Counting).Ease(Ease.ExpoOut).TiedTo(playerNum.gameObject);
    }
}
