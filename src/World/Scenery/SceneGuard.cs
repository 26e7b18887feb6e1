/// <summary>Walks a group of figures back and forth along a chain of points, with a rest at both ends.</summary>
public class SceneGuard : Component
{
    const float TurnTime = 0.5f;

    public Transform[] patrolPaths = [];
    public float moveSpeed = 2, restTime = 2;
    [NotStored] public GameObject[] guards;
    [NotStored] public Animator[] animators;
    [NotStored] public int m_pathCount, m_curPathIndex, m_nextPathIndex;
    [NotStored] public float m_restLeftTime;

    /// <summary>On the way to higher numbers.</summary>
    [NotStored] public bool m_isIncrease = true;
    [NotStored] public bool m_isRest, m_startMove;

    public override void Awake()
    {
        m_pathCount = patrolPaths.Length;
        // Each direct child is a guard. One without an Animator leaves an empty place in
        // animators, which Show skips.
        guards = transform.Cast<Transform>().Select(t => t.gameObject).ToArray();
        animators = guards.Select(g => g.GetComponent<Animator>()).ToArray();
    }

    public override void OnEnable()
    {
        // Without points the figures stand still, and m_startMove stays false, so Update does
        // nothing.
        if (m_pathCount == 0)
        {
            Show(0);
            return;
        }
        Tweens.Stop(transform);
        (m_isRest, m_restLeftTime) = (true, 0);
        m_curPathIndex = Chance.Range(0, m_pathCount);
        transform.position = patrolPaths[m_curPathIndex].position;
        // The rest of 0 set above lets a group at a middle point leave on the next Update; at
        // either end this call puts restTime in its place.
        ChooseNext();
        m_startMove = true;
    }

    void ChooseNext()
    {
        // Only the ends change the direction. With four points, 3 leads back to 2 and 0 leads on
        // to 1.
        bool isFirst = m_curPathIndex == 0, isLast = m_curPathIndex == m_pathCount - 1;
        if (isFirst || isLast) (m_isIncrease, m_isRest, m_restLeftTime) = (isFirst, true, restTime);
        // With a single point there is nowhere to go.
        m_nextPathIndex = m_pathCount == 1 ? 0 : m_curPathIndex + (m_isIncrease ? 1 : -1);
    }

    public override void Update()
    {
        // The time runs down only during a rest, because the earlier tests end the expression
        // first.
        if (!m_startMove || !m_isRest || (m_restLeftTime -= Clock.deltaTime) > 0) return;
        m_isRest = false;
        GoOn();
    }

    /// <summary>
    /// Reaching an end sets m_isRest, so this stops and Update starts the next leg. At a middle
    /// point the callback goes straight on.
    /// </summary>
    void GoOn()
    {
        Show(m_isRest || m_pathCount == 1 ? 0 : 1);
        if (m_isRest || m_pathCount == 1) return;
        Vector3 target = patrolPaths[m_nextPathIndex].position, way = target - transform.position;
        // Only the turn about the vertical axis is taken, so the group does not tilt towards a
        // higher or lower point.
        if (way != Vector3.zero) transform.TweenRotation(new Vector3(transform.eulerAngles.x, Rotation.LookRotation(way).eulerAngles.y, transform.eulerAngles.z), TurnTime);
        transform.TweenPosition(target, way.magnitude / moveSpeed).OnEnd(() =>
        {
            m_curPathIndex = m_nextPathIndex;
            ChooseNext();
            GoOn();
        });
    }

    void Show(int state)
    {
        foreach (Animator one in animators)
            if (one != null) one.SetInt("State", state);
    }
}
