/// <summary>Swims from place to place in its pool's box, and rests now and then.</summary>
public class SceneFish : Component
{
    const string State = "State";
    const float TurnTime = 0.5f;

    [NotStored] public Animator animator;
    public bool isMove;
    public float moveSpeed = 10;
    [NotStored] public bool m_isRest, isMoving;
    public float restTime = 2;
    [NotStored] public float m_restLeftTime;

    /// <summary>The box's size, with its middle at the pool.</summary>
    public Vector3 moveRange;

    public override void Awake() => animator = GetComponent<Animator>();

    public override void OnEnable()
    {
        Tweens.Stop(transform);
        // A rest from before it was switched off would end in a second way beside this one.
        m_isRest = false;
        transform.localPosition = Place();
        Swim();
    }

    Vector3 Place() => new Vector3(Chance.Range(0, moveRange.x), Chance.Range(0, moveRange.y), Chance.Range(0, moveRange.z)) - moveRange / 2;

    void Swim()
    {
        Vector3 target = Place(), way = target - transform.localPosition;
        if (way != Vector3.zero) Tweens.To(() => transform.rotation, r => transform.rotation = r, Rotation.LookRotation(way), TurnTime).TiedTo(transform);
        Show(1);
        isMoving = true;
        transform.TweenLocalPosition(target, way.magnitude / moveSpeed).OnEnd(() =>
        {
            isMoving = false;
            GoOn();
        });
    }

    void GoOn()
    {
        if (Chance.Range(0, 5) >= 2)
        {
            Swim();
            return;
        }
        (m_isRest, m_restLeftTime) = (true, restTime);
        Show(0);
    }

    void Show(int state)
    {
        if (animator != null) animator.SetInt(State, state);
    }

    public override void Update()
    {
        if (!isMove || !m_isRest || (m_restLeftTime -= Clock.deltaTime) > 0) return;
        m_isRest = false;
        GoOn();
    }
}
