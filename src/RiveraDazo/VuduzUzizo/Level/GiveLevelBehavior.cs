namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>One thing is carried about until it is given to the right one. The others refuse it.</summary>
public class GiveLevelBehavior : LevelBehavior
{
    /// <summary>Metres a second.</summary>
    const float Speed = 12;

    public DragBehavior Gift;

    /// <summary>Where it has to be let go. It comes to lie in the middle, turned like this.</summary>
    public BoxCollider2D Place;
    public List<SpriteRenderer> Others = new();

    MoveToTarget home;

    public override void Start()
    {
        base.Start();
        home = Gift.gameObject.AddComponent<MoveToTarget>();
        home.StopMove();
        (home.Target, home.Speed, home.CallBack) = (Place.transform, Speed, Solve);
        Gift.OnMouseUpCallBack = LetGo;
    }

    void LetGo()
    {
        Vector3 at = Gift.transform.position;
        if (IsOver(Place.bounds, at))
        {
            Gift.enabled = false;
            Gift.transform.rotation = Place.transform.rotation;
            home.StartMove();
            return;
        }
        if (Others.Find(other => IsOver(other.bounds, at)).Exists(out SpriteRenderer refusing))
        {
            GameMgr.I.PlayErrorX(false, refusing.transform.position, 1, true, null);
            if (refusing.gameObject.TryGetComponent(out Reaction reaction)) reaction.OnMouseDown();
        }
        home.Return();
    }

    static bool IsOver(Bounds box, Vector3 at) => MathF.Abs(at.x - box.center.x) <= box.extents.x && MathF.Abs(at.y - box.center.y) <= box.extents.y;
}
