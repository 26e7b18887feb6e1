namespace SwordCutRun;

/// <summary>One for each level: lays the road, begins the run at the first press, and moves the road towards the runner.</summary>
public class SceneMgr : SingletonMonoBehavior<SceneMgr>
{
    const string START_PATH_NAME = "startPath", MIDDLE_PATH_NAME = "middlePath", END_PATH_NAME = "endPath";

    /// <summary>So many pieces go on behind the end.</summary>
    const int Behind = 10;

    /// <summary>Metres a second at the start.</summary>
    public float moveSpeed = 2;

    /// <summary>The pieces of the road come below it.</summary>
    public Transform pathNode;

    /// <summary>Pieces between start and end.</summary>
    public int middleNum;

    /// <summary>Metres.</summary>
    public float startSize = 7.5f, middleSize = 10, endSize = 5.3f;

    /// <summary>All that comes towards the runner.</summary>
    public Transform moveNode;

    public float shakeTime = 0.5f;
    public float shakeStrength = 1;
    public int vibrato = 10;

    bool m_start;
    float m_curMoveSpeed;
    float m_totalLength;
    bool m_isEnd;
    Tween m_tw;

    /// <summary>A press that came while no physics step was due.</summary>
    bool isPressWaiting;
    int pressFrame;

    public bool isRunning => m_start && !m_isEnd;

    /// <summary>Metres from the start to the end of the road.</summary>
    float length => startSize + middleNum * middleSize + pathNode.localPosition.z;

    /// <summary>Metres that are still to run.</summary>
    public float left => length + moveNode.localPosition.z;

    /// <summary>How much of the road is behind the runner, from 0 to 1.</summary>
    public float share => Maths.Clamp01(-moveNode.localPosition.z / length);

    protected override void Init()
    {
        m_curMoveSpeed = moveSpeed;
        CreateMovePath();
    }

    public void CreateMovePath()
    {
        GameMgr game = GameMgr.Instance;
        Lay(game.startPrefab, START_PATH_NAME, startSize);
        for (int i = 0; i < middleNum; i++) Lay(game.middlePrefab, MIDDLE_PATH_NAME + i, middleSize);
        Lay(game.endPrefab, END_PATH_NAME, endSize);
        for (int i = middleNum; i < middleNum + Behind; i++) Lay(game.middlePrefab, MIDDLE_PATH_NAME + i, middleSize);
    }

    void Lay(GameObject prefab, string name, float length)
    {
        prefab.PutBelow(pathNode, new Vector3(0, 0, m_totalLength)).name = name;
        m_totalLength += length;
    }

    public override void FixedUpdate()
    {
        if (m_isEnd) return;
        PlayerCtrl player = GameMgr.Instance.playerCtrl;
        if (isPressWaiting || Input.GetMouseButtonDown(0))
        {
            (isPressWaiting, pressFrame) = (false, Clock.frameCount);
            player.InputOnBegin(Input.mousePosition);
            if (EventSystem.current != null && EventSystem.current.IsPointerOver()) return;
            m_start = true;
            MainCtxEvtManager.PubEvt(MainEventDefine.GUIDE_STATE_EVENT, false);
        }
        if (!m_start) return;
        if (Input.GetMouseButton(0)) player.InputOnMoving(Input.mousePosition);
        moveNode.position -= moveNode.forward * (m_curMoveSpeed * Clock.deltaTime);
    }

    public override void Update()
    {
        if (Input.GetMouseButtonDown(0) && pressFrame != Clock.frameCount) isPressWaiting = true;
    }

    /// <summary>The road stands, and nobody steers any more.</summary>
    public void StopMove()
    {
        m_isEnd = true;
        GameMgr.Instance.ShowAddSpeedFx(false);
    }

    /// <param name="val">1 doubles the speed.</param>
    public void AddSpeed(float val)
    {
        m_curMoveSpeed *= 1 + val;
        GameMgr.Instance.ShowAddSpeedFx(true);
    }

    public void ResumeSpeed(float val)
    {
        m_curMoveSpeed /= 1 + val;
        GameMgr.Instance.ShowAddSpeedFx(false);
    }

    public void ShakeCamera()
    {
        // To its end, or the camera would stay where it was thrown.
        m_tw?.Stop(jumpToEnd: true);
        m_tw = GameMgr.Instance.gameCamera.transform.ShakePosition(Vector3.one * shakeStrength, shakeTime, vibrato);
    }

    public override void OnDestroy()
    {
        m_tw?.Stop(jumpToEnd: true);
        base.OnDestroy();
    }
}
