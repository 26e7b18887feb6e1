/*
 * Shows a prize and credits it as soon as the panel opens, not when the player continues. Init
 * keeps the three numbers and calls InitShow, which looks up the icon and adds the money or props.
 * A prize without an icon name is not credited either.
 */
namespace GoodMiner;

/// <summary>Shows a prize and hands it over.</summary>
public class RewardPanel : UIMonoBehaviour
{
    public Image icon;
    public Label numText;
    public Button continueBtn;
    public Transform lightImg;

    /// <summary>Kind, item and amount.</summary>
    int[] data;

    public override void Init(object param)
    {
        base.Init(param);
        data = (int[])param;
        InitShow();
        continueBtn.onClick.AddListener(Close);
    }

    /// <summary>
    /// Credits the prize on each call, so it must run once for each prize.
    /// </summary>
    public void InitShow()
    {
        TurningLight.Turn(lightImg);
        (int kind, int item, int amount) = (data[0], data[1], data[2]);
        if (Prize.IconOf(kind, item) is { } name)
        {
            icon.sprite = GI.SpriteMgr.GetSprite(name);
            numText.text = "x" + amount;
            // IconOf gives names to money and props only, so what is left here is a prop. The
            // prize 1, 3, 500 adds 500 money.
            if (kind == Prize.Money) GI.Data.Money += amount;
            else Prize.AddProp(item, amount);
        }
        icon.SetNativeSize();
    }

    public override void Close()
    {
        base.Close();
        Tweens.Stop(lightImg);
    }
}
