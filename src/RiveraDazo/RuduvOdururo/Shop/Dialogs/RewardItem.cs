/*
 * Holds the picture, title and amount for a kind of reward; GetRewardDlg finds a row by the number
 * of its type.
 */
namespace RuduvOdururoEnter;

/// <summary>
/// Compared as numbers (Dice 0, Hammer 1, Key 2), so reordering changes which row is found.
/// </summary>
public enum RewardType { Dice, Hammer, Key }

/// <summary>A reward as <see cref="GetRewardDlg"/> shows it.</summary>
[Serializable]
public class RewardItem
{
    public Sprite sprite_TypeImage;
    public string string_Tital = "";
    public int int_AddNum;
    public RewardType type;

    public RewardItem() { }

    public RewardItem(RewardType type, Sprite picture, string title, int amount) => (this.type, sprite_TypeImage, string_Tital, int_AddNum) = (type, picture, title, amount);
}
