namespace YebMultiMaze;

/// <summary>A place that wants many balls at once, and then lets go of a chain.</summary>
public class UnlockDoor : Component
{
    public int unlockNum = 100;
    public Label numTxt;
    [NotStored] public List<GameObject> m_ballList = new();
    bool m_isRed, m_isGreen;

    /// <summary>Seconds from one colour to the next.</summary>
    public float fxTime = 0.2f;
    float m_curTime;

    /// <summary>Seconds until the chain goes.</summary>
    public float delayTime = 0.5f;

    /// <summary>The chain is on its way out. (The name is fixed.)</summary>
    bool m_isLock;
    public GameObject chainTrigger;

    /// <summary>Its chain is closed and lies across a way.</summary>
    public bool Bars(Transform way) => chainTrigger.activeSelf && Vector3.Distance(chainTrigger.transform.position, way.position) < 1;

    public override void Awake() => UpdateNumtxt();

    public override void OnTriggerEnter(Collider other)
    {
        if (!BallTrigger.Is(other)) return;
        if (!m_ballList.Contains(other.gameObject)) m_ballList.Add(other.gameObject);
        UpdateNumtxt();
    }

    public override void OnTriggerExit(Collider other)
    {
        if (!BallTrigger.Is(other)) return;
        m_ballList.Remove(other.gameObject);
        UpdateNumtxt();
    }

    void UpdateNumtxt()
    {
        numTxt.text = m_ballList.Count + "/" + unlockNum;
        if (m_ballList.Count == 0)
        {
            m_isRed = m_isGreen = false;
            numTxt.color = Color.white;
            return;
        }
        bool enough = m_ballList.Count >= unlockNum;
        if (enough ? !m_isGreen : !m_isRed)
        {
            (m_isRed, m_isGreen, m_curTime) = (!enough, enough, 0);
            numTxt.color = blink;
        }
        if (!enough || m_isLock) return;
        m_isLock = true;
        Tweens.Later(delayTime, () => chainTrigger.SetActive(false)).RealTime().TiedTo(gameObject);
    }

    Color blink => m_isGreen ? Color.green : Color.red;

    public override void Update()
    {
        if (!m_isRed && !m_isGreen) return;
        m_curTime += Clock.deltaTime;
        if (m_curTime <= fxTime) return;
        m_curTime = 0;
        numTxt.color = numTxt.color == Color.white ? blink : Color.white;
    }
}
