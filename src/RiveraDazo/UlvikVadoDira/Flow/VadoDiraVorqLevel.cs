using System.Collections;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>A level: whatever stands below this object.</summary>
public class VadoDiraVorqLevel : VorqLevel
{
    /// <summary>A recorded solution and the steps of a tutorial. Most levels have none.</summary>
    public WormCopyDataSo copyDataSo;
    public WormCopy wormCopyPrefab;
    [NotStored] public WormCopy wormCopy;

    public IEnumerator InitLevel()
    {
        Managers.grid.Init();
        Worm worm = Managers.worm;
        worm.Init();
        worm.SyncSpriteRender();
        worm.OnGameBegin();
        foreach (GridMono mono in Managers.grid.allList)
            if (mono is Food food) food.SyncSprite(worm.isDog);
        if (wormCopy != null)
        {
            wormCopy.StopAnim();
            wormCopy.StartAnim();
        }
        if (copyDataSo != null)
        {
            if (wormCopy == null && wormCopyPrefab != null)
            {
                wormCopy = Copy(wormCopyPrefab, transform);
                wormCopy.dataListList = copyDataSo.copyDataListList;
                wormCopy.StartAnim();
            }
            Managers.ui.keyList = [.. copyDataSo.keyList];
        }
        yield return null;
    }

    // Kept for the tools that call them.
    public void ToData() { }
    public void FromData() { }
    public void FromDataRuntime() { }
}
