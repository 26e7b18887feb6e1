namespace YebMultiMaze;

/// <summary>Makes balls and takes them back.</summary>
public class BallFac : SingletonMonoBehavior<BallFac>
{
    const int FirstBalls = 10;

    /// <summary>How far from their place balls appear, in metres.</summary>
    const float Spread = 0.25f;

    /// <summary>Sizes and looks to draw from.</summary>
    public List<float> scaleList = new();
    public List<Material> materialList = new();

    /// <summary>In play, in the order of their making.</summary>
    [NotStored] public List<BallTrigger> ballList = new();
    public GameObject ballPrefab;

    /// <summary>Made, less those that doors took.</summary>
    [NotStored] public int totalBallNum;
    PoolManager m_pm;

    public override void Start()
    {
        m_pm = PoolManager.Instance;
        m_pm.KeepOnly(ballPrefab);
        m_pm.WarmPool(ballPrefab, FirstBalls);
    }

    public void BeginBornBall(Transform place, int count)
    {
        for (int i = 0; i < count; i++)
        {
            BallTrigger ball = Make(place.position + new Vector3(Drawn(), Drawn()));
            ball.GetComponent<Body>().freeze = Freeze.PositionZ;
        }
        Count(count);
    }

    /// <summary>At a door that multiplies. What the parent ball has behind it counts for the new ones too.</summary>
    public void FunctionDoorBornBall(Vector3 position, int count, BallTrigger parent)
    {
        for (int i = 0; i < count; i++) Make(position + new Vector3(0, 0, Drawn())).AddParentDoor(parent.doorList);
        Count(count);
    }

    static float Drawn() => Chance.Range(-Spread, Spread);

    BallTrigger Make(Vector3 position)
    {
        GameObject made = m_pm.SpawnObject(ballPrefab, position, Rotation.Euler(Chance.Range(0f, 360), Chance.Range(0f, 360), Chance.Range(0f, 360)));
        made.name = BallTrigger.Name;
        made.transform.SetParent(MazeRotateCtrl.Instance.transform);
        made.transform.localScale = Vector3.one * scaleList[Chance.Range(0, scaleList.Count)];
        // It may have been taken in full flight.
        var body = made.GetComponent<Body>();
        body.velocity = body.angularVelocity = Vector3.zero;
        var ball = made.GetComponent<BallTrigger>();
        ball.doorList.Clear();
        ball.SetMaterial(materialList[Chance.Range(0, materialList.Count)]);
        ballList.Add(ball);
        return ball;
    }

    void Count(int more)
    {
        totalBallNum += more;
        MainCtxEvtManager.PubEvt(MainEventDefine.UPDATE_BALL_NUM);
    }

    /// <summary>A door takes it.</summary>
    public void ReleaseBall(BallTrigger ball)
    {
        HideBall(ball);
        Count(-1);
    }

    /// <summary>The bucket takes it, and it goes on counting.</summary>
    public void HideBall(BallTrigger ball)
    {
        ballList.Remove(ball);
        m_pm.ReleaseObject(ball.gameObject);
    }

    public void ClearAllBall()
    {
        for (int i = ballList.Count - 1; i >= 0; i--) m_pm.ReleaseObject(ballList[i].gameObject);
        ballList.Clear();
        totalBallNum = 0;
    }
}
