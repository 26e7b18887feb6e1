/*
 * Turns a level number into a template through the order table, then makes the level or rewinds
 * the one that stands. LoadLevel comes first, as GenLevel makes nothing without a chosen template.
 */
using System.Collections;
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>Chooses levels through their order table. One that exists is only taken back to its start.</summary>
public class VorqLevelMgr : VorqLevelMgr<Copy, VadoDiraVorqLevel>
{
    public override void LoadLevel(int index)
    {
        Log.Info(string.Format("load level : {0}", index));
        PolyLevelConfig[] order = Managers.config.polyLevelConfigs;
        Log.Info(order.Length);
        // Levels count from 1, the table from 0: level 3 reads entry 2, levels 0 and 1 both read
        // entry 0.
        int place = System.Math.Max(0, index - 1);
        if (place < order.Length) Choose(index, order[place].trueLevelIndex);
        else Log.Error(string.Format("not such level : {0}", index));
    }

    public override IEnumerator GenLevel(int index)
    {
        if (curLevel != null) Managers.grid.RevertSnapshotToIndex0();
        else if (curLevelPrefab != null)
        {
            Make();
            yield return null;
        }
    }
}
