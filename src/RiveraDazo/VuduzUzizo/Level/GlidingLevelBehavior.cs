namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Things are dragged freely, and glide to where they belong.</summary>
public abstract class GlidingLevelBehavior : LevelBehavior
{
    public List<SpriteRenderer> Targets, Items;

    /// <summary>Metres a second.</summary>
    public float ItemSpeed = 2;

    /// <summary>Marks the home of each thing.</summary>
    [NotStored] public List<GameObject> tempPoses = new();

    /// <summary>The thing with this number was let go.</summary>
    protected abstract void Jugde(int id);

    public override void Start()
    {
        for (int i = 0; i < Items.Count; i++)
        {
            var mover = Items[i].gameObject.AddComponent<MoveToTarget>();
            mover.StopMove();
            var home = new GameObject("Home");
            home.transform.position = Items[i].transform.position;
            tempPoses.Add(home);
            (mover.Target, mover.Speed) = (home.transform, ItemSpeed);
            var drag = Items[i].gameObject.AddComponent<DragBehavior>();
            (drag.id, drag.OnMouseUpCallBack_Int) = (i, Jugde);
        }
        base.Start();
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        foreach (GameObject home in tempPoses) Destroy(home);
    }

    protected void Glide(int id, Transform to, Action arrived)
    {
        var mover = Items[id].GetComponent<MoveToTarget>();
        (mover.Target, mover.CallBack) = (to, arrived);
        mover.StartMove();
    }
}
