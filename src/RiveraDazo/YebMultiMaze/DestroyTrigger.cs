namespace YebMultiMaze;

/// <summary>The ground of the bucket: takes its oldest ball away when the bucket is too full. The count goes on.</summary>
public class DestroyTrigger : Component
{
    /// <summary>The oldest first.</summary>
    readonly List<GameObject> m_ballList = new();

    public override void Start() => MainCtxEvtManager.AddEvtListener(MainEventDefine.DESTROY_BALL_EVENT, TakeOldest);
    public override void OnDestroy() => MainCtxEvtManager.RemoveEvtListener(MainEventDefine.DESTROY_BALL_EVENT, TakeOldest);

    public override void OnTriggerEnter(Collider other)
    {
        if (BallTrigger.Is(other) && !m_ballList.Contains(other.gameObject)) m_ballList.Add(other.gameObject);
    }

    void TakeOldest(object _)
    {
        if (m_ballList.Count == 0) return;
        GameObject oldest = m_ballList[0];
        BallFac.Instance.HideBall(oldest.GetComponent<BallTrigger>());
        MainCtxEvtManager.PubEvt(MainEventDefine.REMOVE_BALL_EVENT, oldest);
        m_ballList.RemoveAt(0);
    }
}
