/*
 * Ties a reward type to the icon that RewardPopup shows.
 */
namespace ZAZIzeves.Scripts.Popups;

[Serializable]
public class RewardDescription
{
    public RewardTypes rewardType;
    public GameObject icon;
    public string description = "";
}
