using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>Anything that stands in a cell. It remembers where it was before each move.</summary>
public abstract class GridMono : VorqMono
{
    static GridMgr _grid;

    public static readonly Vector2Int[] directions = [new(0, -1), new(-1, 0), new(0, 1), new(1, 0)];

    [NotStored] public List<Snapshot> snapshotList = new();

    public static GridMgr GridMgr
    {
        get
        {
            if (_grid == null) _grid = Managers.grid;
            return _grid;
        }
    }

    /// <summary>Column and row. A cell is a metre wide.</summary>
    public Vector2Int gridIndex
    {
        get => new((int)MathF.Round(transform.position.x), (int)MathF.Round(transform.position.y));
        set => transform.position = new Vector3(value.x, value.y, transform.position.z);
    }

    public override void SyncName() => gameObject.name = string.Format("{0}-{1}", GetType().Name, gridIndex);

    public virtual void TakeSnapshot(int index) => snapshotList.Add(new Snapshot(index, gameObject.activeSelf, gridIndex));

    /// <summary>Back by one move. What the move brought into being vanishes.</summary>
    public virtual void RevertSnapshot()
    {
        if (snapshotList.Count == 0) Vanish();
        else
        {
            Snapshot last = snapshotList[^1];
            snapshotList.RemoveAt(snapshotList.Count - 1);
            Restore(last);
        }
        SyncName();
    }

    /// <summary>Back to how the level began.</summary>
    public virtual void RevertSnapshotToIndex0()
    {
        if (snapshotList.Count > 0 && snapshotList[0].index == 1)
        {
            // With its picture: only a single move is seen to go back.
            gridIndex = snapshotList[0].gridIndex;
            Restore(snapshotList[0]);
        }
        else Vanish();
        snapshotList.Clear();
        SyncName();
    }

    protected virtual void Restore(Snapshot before)
    {
        gridIndex = before.gridIndex;
        gameObject.SetActive(before.isActive);
    }

    protected virtual void Vanish()
    {
        Log.Info("RevertSnapshot GameObject.Destroy : " + name);
        GridMgr.allList.Remove(this);
        // It lives until the end of this frame, and a level that starts again must not find it.
        gameObject.SetActive(false);
        Destroy(gameObject);
    }
}
