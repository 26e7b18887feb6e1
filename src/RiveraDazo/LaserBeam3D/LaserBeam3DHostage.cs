namespace LaserBeam3D;

/// <summary>A girl among villains. She must not be hurt.</summary>
public class LaserBeam3DHostage : LaserBeam3DCharacter
{
    const int Happy = 2;

    /// <summary>Metres that she sinks into what kills her.</summary>
    const float Sink = 0.5f;

    /// <summary>Her call for help.</summary>
    public GameObject m_HelpObj;

    /// <summary>Has two materials.</summary>
    public SkinnedMeshRenderer m_DressSMRenderer;

    public override void Start()
    {
        base.Start();
        manager.HostagePC.Add(this);
        manager.AddEventListener("HideHelpObj", HideHelpObj);
        if (transform.position.x > 0)
        {
            // It would reach over the picture's edge.
            m_HelpObj.transform.localPosition = Vector3.Scale(m_HelpObj.transform.localPosition, new Vector3(-1, 1, 1));
            m_HelpObj.GetComponent<SpriteRenderer>().flipX = true;
        }
        m_HelpObj.transform.localScale = Vector3.one * 0.5f;
        m_HelpObj.transform.TweenScale(0.3f, 1).Loop(-1, true);
        sounds.NowPlaySE(m_AudioSource, sounds.GirlSE);
    }

    public void HideHelpObj() => m_HelpObj.SetActive(false);

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (!manager.m_IsGameEnd) base.OnCollisionEnter2D(collision);
    }

    protected override bool IsFatal(float height, float size) => height > 0.1f && (height > 1.1f || size > 0.7f);
    protected override void Hit(Vector3 point) => Dead(point, false);

    /// <param name="isMove">She sinks a little, as into spikes.</param>
    public void Dead(Vector3 hitPoint, bool isMove)
    {
        if (isDead) return;
        if (isMove) transform.position += Vector3.down * Sink;
        Flatten(hitPoint);
        sounds.PlayOneShotSE(m_AudioSource, sounds.StoneSE);
        m_DressSMRenderer.sharedMaterials = [manager.m_GrayMaterial, manager.m_GrayMaterial];
        manager.KillHostage();
    }

    /// <summary>The round is won.</summary>
    public void SetGameEnd()
    {
        m_Animator.SetBool("IsVictory", true);
        ShowFace(Happy);
    }
}
