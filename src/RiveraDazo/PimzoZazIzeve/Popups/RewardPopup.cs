/*
 * Shows one reward at a time, either an icon listed for its type or an enlarged copy of a wheel's
 * object.
 */
using ZAZIzeves.Scripts.GameGUI.BonusSpin;

namespace ZAZIzeves.Scripts.Popups;

/// <summary>Shows what one has got.</summary>
public class RewardPopup : Popup
{
    public RewardDescription[] rewardIcons = [];
    public Transform iconPivot;

    public void SetReward(RewardTypes type)
    {
        HideIcons();
        // Each type passed in needs an entry in rewardIcons, since First throws without a match.
        rewardIcons.First(reward => reward.rewardType == type).icon.SetActive(true);
    }

    public void SetReward(RewardWheel rewardWheel)
    {
        HideIcons();
        // A child of the popup, so it is destroyed with it.
        Transform icon = Copy(rewardWheel.gameObject, iconPivot.position, Rotation.identity, transform).transform;
        icon.localScale *= 3;
    }

    void HideIcons()
    {
        foreach (RewardDescription reward in rewardIcons) reward.icon.SetActive(false);
    }
}
