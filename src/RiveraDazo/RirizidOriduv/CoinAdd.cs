/*
 * Books coins into BattleData as they come and shows their sum above the player. The AddCoin event
 * starts it: onAddCoin sets the clock to 1 and makes icon and text visible, then Update counts
 * down, fades them from 0 on and rests at Gone. Coins that come before the fading join the sum
 * shown; later ones begin a new sum.
 */
using System.Globalization;

namespace RirizidOriduv;

/// <summary>Sums up the coins that have just come, above the player.</summary>
public class CoinAdd : FaceToCamera
{
    /// <summary>It has faded away by then.</summary>
    const float Gone = -3;

    /// <summary>
    /// Starts at the end of the countdown, so Update does nothing until the first coin.
    /// </summary>
    float time = Gone;
    public GameObject mIcon, mText;
    float curCoin;
    BattleData battleData;

    SpriteRenderer icon => mIcon.GetComponent<SpriteRenderer>();
    TextMesh text => mText.GetComponent<TextMesh>();

    public override void Start()
    {
        battleData = DataPool.Get<BattleData>();
        setHideOrShow(0);
        EventManager.Instance.AddListener<int>(EventDefine.AddCoin, onAddCoin);
    }

    public override void OnDestroy() => EventManager.Instance.RemoveListener<int>(EventDefine.AddCoin, onAddCoin);

    public void onAddCoin(int coin)
    {
        AudioManager.Instance.audioPlay().AS_MoneyPick.Play();
        battleData.addDiamond(coin);
        time = 1;
        // Coins of 2 and then 3 within a second show "+2", then "+5"; the second also gives the
        // sum a full second again.
        curCoin += coin;
        text.text = "+" + curCoin.ToString(CultureInfo.InvariantCulture);
        setHideOrShow(1);
    }

    public void setHideOrShow(float alpha)
    {
        icon.color = icon.color with { a = alpha };
        text.color = text.color with { a = alpha };
    }

    public void slowhide()
    {
        // The sum is cleared as soon as fading begins, though the old text is still to be seen.
        curCoin = 0;
        // The steps count per update, not per second: the icon is gone after about 50, the text
        // after about 100.
        icon.color = icon.color with { a = Maths.Clamp01(icon.color.a - 0.02f) };
        text.color = text.color with { a = Maths.Clamp01(text.color.a - 0.01f) };
    }

    public override void Update()
    {
        if (time <= Gone) return;
        time -= Clock.deltaTime;
        if (time <= 0) slowhide();
        Face();
    }
}
