/*
 * Answers what ShopRow asks about one weapon: who owns it, which is worn, what it costs and how it
 * is shown. The worn weapon lives in ThisAppData, and lists and stage are reached through
 * inherited members.
 */
namespace DovoriDozezoriEnter;

public class WeaponItem : ShopRow
{
    protected override List<bool> owned => ThisAppData.unLockWeaponBool;
    protected override int current { get => ThisAppData.weaponId; set => ThisAppData.weaponId = value; }
    protected override TryType trial => TryType.Weapon;
    protected override (string, string) sale => ("buyWeapon", "buyWeapon");
    /// <summary>
    /// An index without a row in the table gives type 0 and price 0.
    /// </summary>
    protected override (int, int) ReadRow() => ConfigManager.instance.weaponConfig.GetInfo(index) is { } row ? (row.type, row.price) : default;
    protected override void Preview() => stage.ShowWeapon(index);
    protected override void PreviewPoints() => main.RefreshAtkHp(ThisAppData.nowPlayerId, index);
    protected override void Wear() => PlayerControl.instance.ShowPlayerObj();
    protected override void InitList() => main.WeaponItemInit();
    protected override void LookAt(int index) => main.WeaponItemLockSelect(index);
}
