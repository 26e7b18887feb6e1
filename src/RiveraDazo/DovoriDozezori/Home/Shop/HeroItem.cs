/*
 * Fits heroes into the shop row's flow, with ownership and the worn id in AppData and type and
 * price from SkinConfig.
 */
namespace DovoriDozezoriEnter;

public class HeroItem : ShopRow
{
    /// <summary>
    /// Despite its name, true means the hero is the player's.
    /// </summary>
    protected override List<bool> owned => ThisAppData.lockPlayerBool;
    protected override int current { get => ThisAppData.nowPlayerId; set => ThisAppData.nowPlayerId = value; }
    protected override TryType trial => TryType.Hero;
    protected override (string, string) sale => ("skinUnlock", "skin");
    protected override (int, int) ReadRow() => ConfigManager.instance.SkinConfig.GetInfo(index) is { } row ? (row.type, row.price) : default;

    protected override void Preview()
    {
        // Init only swaps the hero objects, so PlayAnim is needed to restart the pose of the
        // weapon shown.
        stage.Init(index, true);
        stage.PlayAnim();
    }

    /// <summary>
    /// Pairs the hero looked at with the weapon that is worn.
    /// </summary>
    protected override void PreviewPoints() => main.RefreshAtkHp(index, ThisAppData.weaponId);
    protected override void Wear() => PlayerControl.instance.ShowPlayerObj();
    protected override void InitList() => main.HeroItemInit();
    protected override void LookAt(int index) => main.HeroItemLockSelect(index);
}
