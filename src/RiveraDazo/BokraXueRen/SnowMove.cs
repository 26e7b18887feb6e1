namespace BokraXueRen;

/// <summary>A snowball lies still until the snowman touches it. Then it rolls from wall to wall, down every edge, and through all enemies.</summary>
public class SnowMove : DamageArea
{
    /// <summary>Below this there is no floor any more.</summary>
    const float Bottom = -6;

    public float m_snowSpeed = 6;

    /// <summary>So many walls end it.</summary>
    public int m_maxCol = 10;

    /// <summary>Turns the picture while it rolls.</summary>
    public Animator m_animator;
    public SoundSource kickSound;

    CharacterMover m_CharacterController2D;
    DamageDealer m_damager;
    PoolObj m_poolObj;
    Vector2 m_MoveVector;
    Vector3 m_lastPos;
    bool m_startRotate;
    int m_layer, m_curCol;

    public bool isRolling => m_startRotate;

    public override void Awake()
    {
        base.Awake();
        m_CharacterController2D = GetComponent<CharacterMover>();
        m_damager = GetComponent<DamageDealer>();
        m_layer = LayerMask.NameToLayer("L13");
        m_MoveVector = new Vector2(m_snowSpeed, -m_snowSpeed);
        m_animator.enabled = m_damager.enabled = false;
    }

    public void InitData(PoolObj entry)
    {
        m_poolObj = entry;
        m_curCol = 0;
        m_startRotate = m_animator.enabled = m_damager.enabled = false;
    }

    public override void FixedUpdate()
    {
        if (m_startRotate) Roll();
        // Left by somebody who was in the air, it falls: up there nobody could kick it.
        else m_CharacterController2D.Move(new Vector2(0, -m_snowSpeed * Clock.deltaTime));
        if (!m_CanDamage) return;
        int count = Find();
        for (int i = 0; i < count; i++)
        {
            m_LastHit = m_AttackOverlapResults[i];
            bool isKick = m_LastHit.gameObject.layer == m_layer;
            if (m_startRotate && !isKick) Bounce();
            else if (!m_startRotate && isKick)
            {
                UpdateMoveVector();
                m_startRotate = m_animator.enabled = m_damager.enabled = true;
                kickSound.Play();
            }
        }
    }

    void Roll()
    {
        Vector3 at = m_DamagerTransform.position;
        if (at.x == m_lastPos.x && at.y == m_lastPos.y) m_DamagerTransform.position = m_lastPos + new Vector3(0, 0.01f, 0);
        m_CharacterController2D.Move(m_MoveVector * Clock.deltaTime);
        m_lastPos = m_DamagerTransform.position;
    }

    void Bounce()
    {
        UpdateMoveVector();
        if (++m_curCol >= m_maxCol || m_DamagerTransform.position.y < Bottom) PoolManager.Instance.SetEndTime(m_poolObj, 0.01f);
    }

    /// <summary>Away from what it has just met.</summary>
    public void UpdateMoveVector()
    {
        bool isRight = m_LastHit.transform.position.x > m_DamagerTransform.position.x;
        m_MoveVector.x = isRight ? -m_snowSpeed : m_snowSpeed;
        spriteRenderer.flipX = isRight;
        // Its clip turns to the right.
        m_animator.transform.localScale = new Vector3(isRight ? -1 : 1, 1, 1);
    }
}
