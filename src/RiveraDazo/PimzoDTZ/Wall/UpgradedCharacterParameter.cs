namespace vuskPimzoDTZEnter;

/// <summary>A kind of archer, and the bonus that is kept for it.</summary>
public class UpgradedCharacterParameter : Component
{
    /// <summary>Begins the names of what is kept.</summary>
    public string ID = "";
    public UpgradeStep[] UpgradeSteps = [];

    public int UpgradeRangeDamage { get => Preferences.GetInt(ID + "UpgradeRangeDamage"); set => Preferences.SetInt(ID + "UpgradeRangeDamage", value); }

    /// <summary>The next step; -1 after the last one.</summary>
    public int CurrentUpgrade
    {
        get => Preferences.GetInt(ID + "upgradeHealthCurrent") is var step && step < UpgradeSteps.Length ? step : -1;
        set => Preferences.SetInt(ID + "upgradeHealthCurrent", value);
    }

    public void UpgradeCharacter()
    {
        int step = CurrentUpgrade;
        if (step == -1) return;
        UpgradeRangeDamage += UpgradeSteps[step].rangeDamageStep;
        CurrentUpgrade = step + 1;
    }
}
