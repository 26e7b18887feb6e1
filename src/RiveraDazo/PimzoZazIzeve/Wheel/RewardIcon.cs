/*
 * Presents a reward, either as a copy of the wheel's prize at double size or as a sprite chosen by
 * number, and sets both texts to match.
 */
using ZAZIzeves.Scripts.Boosts;

namespace ZAZIzeves.Scripts.GameGUI.BonusSpin;

/// <summary>Shows a prize and says what it is.</summary>
public class RewardIcon : Component
{
    public Sprite[] sprites = [];
    public Image icon;
    public Transform iconHolder;
    public Label text, rewardName;

    public void SetWheelReward(RewardWheel rewardWheel)
    {
        // Backwards, so that removing a child does not shift those still to come.
        for (int i = iconHolder.childCount - 1; i >= 0; i--) DestroyNow(iconHolder.GetChild(i).gameObject);
        Transform copy = Copy(rewardWheel.gameObject, iconHolder).transform;
        copy.localPosition = Vector3.zero;
        copy.localScale = Vector3.one * 2;
        // From here on SetIconSprite changes the picture of this copy.
        icon = copy.GetComponent<Image>();
        text.text = rewardWheel.type == BoostType.None ? "You got coins" : "You got the boost";
        rewardName.text = rewardWheel.GetDescription();
    }

    /// <param name="i">0 for coins, 1 for a life.</param>
    public void SetIconSprite(int i)
    {
        icon.sprite = sprites[i];
        if (i == 1) (text.text, rewardName.text) = ("You got life", "Life");
        else if (i == 0) (text.text, rewardName.text) = ("You got coins", "Coins");
    }
}
