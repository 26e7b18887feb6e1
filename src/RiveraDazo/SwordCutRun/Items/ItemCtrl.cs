namespace SwordCutRun;

/// <summary>Something that the sword cuts in two. Each cut makes the sword longer.</summary>
public class ItemCtrl : Component
{
    /// <summary>Seconds in which the halves turn over.</summary>
    const float Turns = 0.5f;

    /// <summary>What a cut adds to the sword, and to the count.</summary>
    public float addLength = 10, addScore = 10;

    /// <summary>The halves, switched off until the cut.</summary>
    public Body leftPart, rightPart;

    /// <summary>The whole thing.</summary>
    public List<MeshRenderer> meshRendererList = new();

    public float force = 500;

    /// <summary>Seconds until the halves are gone.</summary>
    public float hideTime = 5;

    /// <summary>The halves flash in it.</summary>
    public Color hitColor = Color.yellow;
    public float colorTime = 0.1f;

    /// <summary>The sound of the cut, by its number.</summary>
    public int soundIndex = 2;

    BoxCollider m_boxCollider;
    MeshRenderer[] halves;
    Color[] initColors;
    ParticleSystem m_hitFx;
    DragonItemCtrl m_dragonItemCtrl;
    readonly List<Tween> m_twList = new();

    public bool IsCut { get; private set; }

    /// <summary>Whether the sword can cut it, once it has come.</summary>
    public virtual bool canBeCut => true;

    public override void Awake()
    {
        m_boxCollider = GetComponent<BoxCollider>();
        halves = [.. new[] { leftPart, rightPart }.Select(half => half.GetComponentInChildren<MeshRenderer>(true))];
        initColors = [.. halves.Select(half => half.sharedMaterial.color)];
        if (transform.Find("SwordHitYellow").Exists(out Transform fx))
        {
            m_hitFx = fx.GetComponent<ParticleSystem>();
            fx.gameObject.SetActive(false);
        }
        Init();
    }

    protected virtual void Init() { }
    protected virtual void Dispose() { }

    public override void OnTriggerEnter(Collider other) => TriggerEnterCallback(other);

    protected virtual void TriggerEnterCallback(Collider other)
    {
        if (!Hits.IsSword(other)) return;
        foreach (MeshRenderer whole in meshRendererList) whole.enabled = false;
        Throw(leftPart, -1);
        Throw(rightPart, 1);
        m_twList.Add(Tweens.Later(hideTime, () =>
        {
            leftPart.gameObject.SetActive(false);
            rightPart.gameObject.SetActive(false);
        }));
        GameMgr.Instance.playerCtrl.AddLength(addLength);
        GameMgr.Instance.AddLength(addScore);
        if (m_hitFx != null)
        {
            m_hitFx.gameObject.SetActive(true);
            m_hitFx.Play();
        }
        m_boxCollider.enabled = false;
        foreach (MeshRenderer half in halves) half.material.color = hitColor;
        m_twList.Add(Tweens.Later(colorTime, () =>
        {
            foreach ((int i, MeshRenderer half) in halves.Index()) half.material.color = initColors[i];
        }));
        SoundMgr.Instance.PlayAudio(soundIndex, 1, false);
        if (m_dragonItemCtrl != null) m_dragonItemCtrl.IsCut = true;
        MainCtxEvtManager.PubEvt(MainEventDefine.CHECK_PERFECT_CUT, null);
        IsCut = true;
    }

    /// <param name="side">-1 is left.</param>
    void Throw(Body half, int side)
    {
        // The road moves on below the halves.
        half.transform.SetParent(SceneMgr.Instance.transform);
        half.gameObject.SetActive(true);
        half.AddForce(Vector3.right * (side * force));
        m_twList.Add(half.transform.TweenLocalRotation(new Vector3(90, side * 90, 0), Turns));
    }

    /// <param name="segment">Is told of the cut.</param>
    public void SetDragonItemCtrl(DragonItemCtrl segment) => m_dragonItemCtrl = segment;

    public override void OnDestroy()
    {
        foreach (Tween tween in m_twList) tween.Stop();
        Dispose();
    }
}
