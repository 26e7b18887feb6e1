/*
 * Fits trails into the shop row's flow: it says where ownership, the worn id and the price are
 * kept, and previews a trail through the stage's trial list.
 */
namespace DovoriDozezoriEnter;

/// <summary>A trail.</summary>
public class EffectItem : ShopRow
{
    protected override List<bool> owned => ThisAppData.unLockTailBool;
    protected override int current { get => ThisAppData.tailId; set => ThisAppData.tailId = value; }
    protected override TryType trial => TryType.Effect;

    // Kept: the statistics know it misspelt.
    protected override (string, string) sale => ("buyEffeft", "buyEffeft");
    /// <summary>
    /// A missing row gives type 0, for which a click on a locked row stops after marking it.
    /// </summary>
    protected override (int, int) ReadRow() => ConfigManager.instance.tailConfig.GetInfo(index) is { } row ? (row.type, row.price) : default;
    protected override void Preview() => stage.ShowTrialList(index);
    /// <summary>
    /// Empty because hp and attack come from hero and weapon only.
    /// </summary>
    protected override void PreviewPoints() { }
    protected override void Wear() => PlayerControl.instance.ShowTail();
    protected override void InitList() => main.EffectItemInit();
    protected override void LookAt(int index) => main.EffectItemLockSelect(index);
}
