namespace vuskVuduzUzizo.Scripts;

/// <summary>Can be dragged like the right thing, but is refused at the target and goes home.</summary>
public class DecoyBehavior : Component
{
    public Transform target;

    /// <summary>Metres around the target.</summary>
    public float reach = 1.5f;

    public override void Awake()
    {
        var home = gameObject.AddComponent<MoveToTarget>();
        home.StopMove();
        home.Speed = 9;
        gameObject.AddComponent<DragBehavior>().OnMouseUpCallBack = () =>
        {
            if ((transform.position - target.position).magnitude <= reach) GameMgr.I.PlayErrorX(false, target.position, 1, true, null);
            home.Return();
        };
    }
}
