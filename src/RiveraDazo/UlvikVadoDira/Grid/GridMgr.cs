using System.Collections;
using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>Knows what stands in each cell, and can take every move back.</summary>
public class GridMgr : VorqMonoSingleton<GridMgr>
{
    public const float gridSize = 1;

    /// <summary>So many cells below, nothing counts as ground any more.</summary>
    public const int Depth = 20;

    [NotStored] public Dictionary<Vector2Int, GridMono> gridMonoDict = new();

    /// <summary>Moves made and not taken back.</summary>
    [NotStored] public int snapshotIndex;
    [NotStored] public List<GridMono> allList = new();
    [NotStored] public List<Dici> diciList = new();

    /// <summary>What is below this row has fallen out of the level.</summary>
    internal int lowestRow { get; private set; }
    internal int firstColumn { get; private set; }
    internal int lastColumn { get; private set; }

    /// <summary>Reads the level. The number of moves stays as it is.</summary>
    public void Init()
    {
        gridMonoDict = new();
        allList = [.. Managers.levels.curLevel.GetComponentsInChildren<GridMono>()];
        diciList = [.. allList.OfType<Dici>()];
        lowestRow = allList.Min(mono => mono.gridIndex.y);
        (firstColumn, lastColumn) = (allList.Min(mono => mono.gridIndex.x), allList.Max(mono => mono.gridIndex.x));
        foreach (GridMono mono in allList) TryAdd(mono.gridIndex, mono, false);
        foreach (GridMono mono in allList)
        {
            if (mono is Wall wall)
            {
                wall.UpdateNearbyState();
                wall.DrawLine();
            }
            else if (mono is Box box) box.DrawLine();
        }
        SyncBox();
    }

    /// <summary>Puts an object into a cell that is free or holds only spikes or a gear. A worm there dies.</summary>
    /// <param name="gridIndex">The cell.</param>
    /// <param name="mono">The object.</param>
    /// <param name="force">Whatever stands there gives way.</param>
    public bool TryAdd(Vector2Int gridIndex, GridMono mono, bool force)
    {
        if (force || !gridMonoDict.TryGetValue(gridIndex, out GridMono there))
        {
            gridMonoDict[gridIndex] = mono;
            mono.SyncName();
            return true;
        }
        if (there is not (Dici or Chilun) || mono is Dici or Chilun) return false;
        gridMonoDict[gridIndex] = mono;
        if (mono is not WormPart) return true;
        Managers.progress.FireFailRun();
        Managers.worm.ShowLoss();
        Managers.Play("Dagger woosh {0}", 7, 10);
        return true;
    }

    public bool TryGet(Vector2Int gridIndex, out GridMono mono) => gridMonoDict.TryGetValue(gridIndex, out mono);
    public bool Remove(Vector2Int gridIndex) => gridMonoDict.Remove(gridIndex);

    /// <summary>Spikes come back to cells that are free again.</summary>
    public void UpdateDici()
    {
        foreach (Dici spikes in diciList)
            if (spikes.gameObject.activeSelf) TryAdd(spikes.gridIndex, spikes, false);
    }

    /// <summary>Lets all crates fall, once none is falling.</summary>
    public void SyncBox()
    {
        if (isFalling) StartTask(SyncBoxLater());
        else DropBoxes();
    }

    bool isFalling => allList.OfType<Box>().Any(box => box.isDroping);

    void DropBoxes() { foreach (Box box in allList.OfType<Box>()) box.Drop2(); }

    IEnumerator SyncBoxLater()
    {
        while (isFalling) yield return null;
        DropBoxes();
    }

    public void TakeSnapshot()
    {
        snapshotIndex++;
        foreach (GridMono mono in allList) mono.TakeSnapshot(snapshotIndex);
    }

    /// <summary>Takes the last move back.</summary>
    public void RevertSnapshot()
    {
        if (snapshotIndex > 0)
        {
            Managers.worm.isDead = false;
            // Some vanish on the way.
            foreach (GridMono mono in allList.ToArray()) mono.RevertSnapshot();
            snapshotIndex--;
        }
        Rebuild();
        Answer();
    }

    /// <summary>Takes all moves back.</summary>
    public void RevertSnapshotToIndex0()
    {
        if (snapshotIndex > 0)
        {
            Managers.worm.isDead = false;
            foreach (GridMono mono in allList.ToArray()) mono.RevertSnapshotToIndex0();
            Answer();
            Managers.ui.keyListPointer = -1;
        }
        snapshotIndex = 0;
        Rebuild();
    }

    void Rebuild()
    {
        gridMonoDict.Clear();
        foreach (GridMono mono in diciList.Concat(allList))
            if (mono.gameObject.activeInHierarchy) TryAdd(mono.gridIndex, mono, false);
    }

    static void Answer()
    {
        Managers.Feel(HapticType.Selection);
        Managers.Play("default_ui_click");
    }
}
