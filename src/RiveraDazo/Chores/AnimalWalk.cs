namespace Chores;

/// <summary>An animal that walks between its spots.</summary>
public abstract class AnimalWalk : Component
{
    /// <summary>How close the tool may come, in metres.</summary>
    const float Near = 1;
    protected const string Walk = "walk";

    /// <summary>Metres a second.</summary>
    public float moveSpeed = 0.5f;

    /// <summary>Seconds that it hurries.</summary>
    public float speedUpTime = 2;
    public Transform[] movePoints = [];

    protected Animator animator;
    protected AnimalState _curState;
    protected Tween _tweener;

    protected bool isToolNear => Vector3.Distance(transform.position, GameManager.Instance.GetCleanToolPosition()) <= Near;

    public override void Awake() => animator = GetComponentInChildren<Animator>();

    protected void Move(Action arrived)
    {
        Vector3 spot = movePoints[Chance.Range(0, movePoints.Length)].position, way = spot - transform.position;
        if (way != Vector3.zero) transform.forward = way;
        _tweener = transform.TweenPosition(spot, way.magnitude / moveSpeed).Ease(Ease.Linear).OnEnd(arrived);
    }

    public override void OnDestroy() => _tweener?.Stop();
}
