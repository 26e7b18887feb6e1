namespace RunAndShootEnter;

/// <summary>Shows the way to the upgrades while the player's gold is enough for one.</summary>
public class UpgradeDoor : Component
{
    public GameObject door;

    static PlayerDataMgr data => PlayerDataMgr.Instance;

    public override void Update() =>
        door.SetActive(IsEnough(data.GetLevelUpDamageNeedCoin(), data.IsFullDamageCheck()) || IsEnough(data.GetLevelUpHpNeedCoin(), data.IsFullHpCheck()));

    static bool IsEnough(int price, bool isFull) => !isFull && CurrencyMgr.Instance.GetGold >= price;
}
