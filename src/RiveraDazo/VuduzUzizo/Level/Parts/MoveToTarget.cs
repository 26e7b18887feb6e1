namespace vuskVuduzUzizo.Scripts;

/// <summary>Glides to a target or back to where it began, while it is switched on.</summary>
public class MoveToTarget : Component
{
    public Transform Target;

    /// <summary>Metres a second.</summary>
    public float Speed = 1;
    [NotStored] public Vector3 MoveDir, InitPos;

    /// <summary>It has reached the target; the way back ends in silence.</summary>
    public Action CallBack;
    [NotStored] public bool isReturn;

    public override void Awake() => InitPos = transform.position;

    public void StartMove() => (enabled, isReturn) = (true, false);
    public void Return() => (enabled, isReturn) = (true, true);
    public void StopMove() => enabled = false;

    /// <summary>What is caught on its way stays with the finger.</summary>
    internal static void Catch(Transform thing)
    {
        if (thing.gameObject.TryGetComponent(out MoveToTarget mover)) mover.StopMove();
    }

    public override void Update()
    {
        Vector3 goal = isReturn ? InitPos : Target.position, way = goal - transform.position;
        MoveDir = way.normalized;
        Vector3 step = MoveDir * (Speed * Clock.deltaTime);
        if (step.sqrMagnitude < Vector3.Dot(way, step))
        {
            transform.position += step;
            return;
        }
        transform.position = goal;
        enabled = false;
        if (isReturn)
        {
            isReturn = false;
            return;
        }
        CallBack?.Invoke();
        if (Target.Find("done").Exists(out Transform done)) done.gameObject.SetActive(true);
    }
}
