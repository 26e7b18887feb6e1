/*
 * Adds the reward of the square where a throw ends to the player's stock and lets a tip rise over
 * the piece. DiceItem calls GetRewardTip at the last landing; the stock changes at once, while sq
 * animates the tip by itself. RefreshUI also serves DiceDlg after a purchase with diamonds.
 */
namespace RuduvOdururoEnter;

/// <summary>Pays what a square holds, and says so above the board.</summary>
public class DiceRewardTip : Component
{
    /// <summary>One for each <see cref="DiceRewardType"/>.</summary>
    public Sprite[] array_tips = [];
    public Image image_tip;
    public Label text_addNum;
    public Transform Dice_ren;
    public Camera camera_world;
    public Rectangle rectTrs;
    public Sequence sq;
    public int tempTipsIndex;

    static AppData data => AppData.Instance;

    public override void OnEnable() => transform.localScale = Vector3.zero;

    public void GetRewardTip(int type, int num)
    {
        rectTrs = (Rectangle)transform;
        // A tip still on its way would go on scaling and moving the same transform.
        sq?.Stop();
        transform.localScale = Vector3.zero;
        UIManager.Instance.SetUIItemPos(Dice_ren.position, rectTrs, camera_world, 0, 60);
        // It rises 40 units in 0.7 seconds, and from second 1 it shrinks away.
        float top = rectTrs.anchoredPosition.y + 40;
        sq = Tweens.Sequence()
            .Append(transform.TweenScale(1, 0.2f).Ease(Ease.BackOut))
            .Join(Tweens.To(() => rectTrs.anchoredPosition.y, y => rectTrs.anchoredPosition = new Vector2(rectTrs.anchoredPosition.x, y), top, 0.7f))
            .Insert(1, transform.TweenScale(0, 0.2f));
        sq.TiedTo(this);
        switch ((DiceRewardType)type)
        {
            case DiceRewardType.Diamond:
                data.diamonds += num;
                RefreshUI();
                break;
            case DiceRewardType.Gold:
                data.coinCount += num;
                RefreshUI();
                break;
            case DiceRewardType.Hammer:
                data.Hammer += num;
                MainLayer._instance.sceneTip.SetActive(data.hasRoomWork);
                break;
        }
        // A type without a picture keeps the one shown before.
        if (type >= 0 && type < array_tips.Length) tempTipsIndex = type;
        image_tip.sprite = array_tips[tempTipsIndex];
        text_addNum.text = "+" + num;
        // diceNum counts payments, unlike DiceNum, the dice in stock: two pass, the third resets
        // it and shows an advertisement.
        if (++data.diceNum <= 2) return;
        data.diceNum = 0;
        SDKControl.Instance.ShowAd(AdType.INTERSTITIAL, "interstitial_3", null);
    }

    public void RefreshUI()
    {
        TopDlg._instance.coinCount.text = UIManager.Instance.SetNumGUI(data.coinCount);
        TopDlg._instance.diamondsCount.text = UIManager.Instance.SetNumGUI(data.diamonds);
    }
}
