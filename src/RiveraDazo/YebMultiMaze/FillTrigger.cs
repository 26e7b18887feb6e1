using System.Collections;

namespace YebMultiMaze;

/// <summary>The mouth of the bucket: counts what falls in and decides the level.</summary>
public class FillTrigger : Component
{
    static readonly Vector3 fxPlace = new(0, 0.8f, 0);
    const float SplashScale = 0.7f;

    /// <summary>Balls that the bucket keeps.</summary>
    public int fillNum = 40;
    public Label numTxt;

    /// <summary>Of this level; it never falls.</summary>
    int m_count;

    /// <summary>Those that lie in the bucket, in the order of their arrival.</summary>
    readonly List<GameObject> m_ballList = new();

    /// <summary>Shaking: seconds, degrees and waves.</summary>
    public float WaveDurTime = 0.5f, WaveRangeValue = 4;
    public int WaveTimes = 2;

    /// <summary>Of the bucket at rest. (The name is fixed.)</summary>
    Vector3 m_origineRot;
    GameObject m_fx;
    bool m_isAction, m_isOver;

    Transform bucket => transform.parent;
    static int target => GameMgr.Instance.curLevelTargetNum;

    public override void Start()
    {
        numTxt.fontSize = GameMgr.Instance.counterTxtFontSize;
        MainCtxEvtManager.AddEvtListener(MainEventDefine.REMOVE_BALL_EVENT, OnBallRemoved);
        MainCtxEvtManager.AddEvtListener(MainEventDefine.GAME_RESUT_EVENT, OnResult);
        MainCtxEvtManager.AddEvtListener(MainEventDefine.UPDATE_BALL_NUM, OnBallsChanged);
        ShowCount();
        m_origineRot = bucket.localEulerAngles;
    }

    public override void OnDestroy()
    {
        MainCtxEvtManager.RemoveEvtListener(MainEventDefine.REMOVE_BALL_EVENT, OnBallRemoved);
        MainCtxEvtManager.RemoveEvtListener(MainEventDefine.GAME_RESUT_EVENT, OnResult);
        MainCtxEvtManager.RemoveEvtListener(MainEventDefine.UPDATE_BALL_NUM, OnBallsChanged);
    }

    void ShowCount()
    {
        numTxt.text = m_count + "/" + target;
        (YebMultiMazeEnter.Instance.reached, YebMultiMazeEnter.Instance.goal) = (m_count, target);
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (!BallTrigger.Is(other)) return;
        if (!m_ballList.Contains(other.gameObject))
        {
            m_ballList.Add(other.gameObject);
            m_count++;
            ShowCount();
            if (m_count >= target) Win();
            else LoseIfAllAreIn();
        }
        if (m_ballList.Count > fillNum) MainCtxEvtManager.PubEvt(MainEventDefine.DESTROY_BALL_EVENT);
        if (!m_isAction) StartTask(Shake());
        Splash();
    }

    /// <summary>As many balls as can ever be in the bucket, if each that is on its way takes all doors that multiply it.</summary>
    public int Most()
    {
        FunctionDoor[] doors = [.. FindObjects<FunctionDoor>().Where(door => door.doorType == EnumDoorType.kMultiply)];
        BallTrigger[] coming = [.. BallFac.Instance.ballList.Where(ball => !m_ballList.Contains(ball.gameObject))];
        foreach (UnlockDoor chain in FindObjects<UnlockDoor>())
        {
            // Too few to open it: nobody gets to the doors behind it any more.
            FunctionDoor[] before = [.. doors.Where(door => !chain.Bars(door.transform))];
            if (Coming(before) < chain.unlockNum) doors = before;
        }
        return m_count + Coming(doors);

        int Coming(FunctionDoor[] ahead) => coming.Sum(ball => ahead.Where(door => !ball.IsContainDoor(door.transform)).Aggregate(1, (balls, door) => balls * door.functionNum));
    }

    void Win()
    {
        if (m_isOver) return;
        m_isOver = true;
        MainCtxEvtManager.PubEvt(MainEventDefine.GAME_RESUT_EVENT, 1);
        YebMultiMazeEnter.Instance.Decide(true);
    }

    void LoseIfAllAreIn()
    {
        if (m_isOver || m_count >= target || m_ballList.Count != BallFac.Instance.ballList.Count) return;
        m_isOver = true;
        ShowFailure();
        YebMultiMazeEnter.Instance.Decide(false);
    }

    void OnBallRemoved(object ball) => m_ballList.Remove((GameObject)ball);

    void OnResult(object result) { if (result is 0) ShowFailure(); }

    /// <summary>A door may have taken the last ball that was still on its way.</summary>
    void OnBallsChanged(object _) { if (m_ballList.Count > 0) LoseIfAllAreIn(); }

    void Splash()
    {
        if (m_fx == null)
        {
            PutIn("bucketfx", fx => fx.transform.localScale = Vector3.one * SplashScale);
            return;
        }
        m_fx.SetActive(false);
        m_fx.SetActive(true);
        foreach (ParticleSystem particles in m_fx.GetComponentsInChildren<ParticleSystem>())
        {
            particles.Stop();
            particles.Play();
        }
    }

    void ShowFailure() => PutIn("fx_grenade_explosive_smoke_01", _ => SoundMgr.Instance.PlayAudio(SoundMgr.Loss, 1, false));

    void PutIn(string name, Action<GameObject> arrived) => YebMultiMazeEnter.Instance.loader(YebMultiMazeEnter.Folder + name + ".prefab", template =>
    {
        m_fx = Copy((GameObject)template, bucket);
        m_fx.transform.localPosition = fxPlace;
        arrived(m_fx);
    });

    IEnumerator Shake()
    {
        m_isAction = true;
        float period = WaveDurTime / WaveTimes;
        for (float t = 0; t < WaveDurTime; t += Clock.deltaTime)
        {
            float swing = MathF.Sin(2 * MathF.PI * (t % period) / period) * WaveRangeValue * (1 - t / WaveDurTime);
            bucket.localEulerAngles = m_origineRot + new Vector3(0, 0, swing);
            yield return null;
        }
        bucket.localEulerAngles = m_origineRot;
        m_isAction = false;
    }
}
