using ZAZIzeves.Scripts.Boosts;

namespace ZAZIzeves.Scripts.GameGUI.BonusSpin;

/// <summary>A prize on the wheel. Without a boost it is coins.</summary>
public class RewardWheel : Component
{
    public BoostType type = BoostType.None;
    public int count;
    public string description = "";

    /// <summary>The number of its text in other languages. (The name is fixed.)</summary>
    public int descriptionLocalizationRefrence;

    public string GetDescription() => description;
}
