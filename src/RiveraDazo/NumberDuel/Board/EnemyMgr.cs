namespace NumberDuelEnter;

/// <summary>Stands on his tiles and waits. Whoever has fewer falls.</summary>
public class EnemyMgr : Component
{
    /// <summary>Of a push that lasts one step and throws him off his tiles.</summary>
    const float Push = -15500;

    static readonly Color Weaker = new Color32(0x2B, 0xA8, 0x4A, 0xFF), Stronger = new Color32(0xE8, 0x45, 0x3C, 0xFF);

    public int BattleNum;
    public Transform addPosTF, putPosTF;

    TextMesh textMesh;
    GameObject body;
    Animator anim;
    LimpFigure doll;
    SpriteRenderer plate;
    float addStartPos_y;

    /// <summary>He has fallen; and a chest felled him, so nobody gets his tiles.</summary>
    public bool isDown { get; private set; }
    bool isFelled;

    public override void Start()
    {
        textMesh = GetComponentInChildren<TextMesh>();
        plate = textMesh.GetComponentInChildren<SpriteRenderer>();
        body = transform.Find("charModel").gameObject;
        (addPosTF, putPosTF) = (transform.Find("AddTilePos"), transform.Find("PutTilePos"));
        anim = GetComponentInChildren<Animator>();
        doll = GetComponentInChildren<LimpFigure>();
        addStartPos_y = addPosTF.position.y;
        BattleNum = int.Parse(textMesh.text);
        TileMgr.Instance.InitTile(BattleNum, addPosTF, putPosTF, addStartPos_y, gameObject);
        SetDoll(false);
        plate.color = PlateColor;
    }

    Color PlateColor => BattleNum <= PlayerMgr.Instance.battleNum ? Weaker : Stronger;

    /// <summary>His number is green as soon as he can be beaten.</summary>
    public void Compare()
    {
        if (plate == null || isDown || plate.color == PlateColor) return;
        plate.color = PlateColor;
        if (!Tweens.IsPlaying(textMesh.transform)) textMesh.transform.PunchScale(Vector3.one * 0.35f, 0.4f, 2);
    }

    public void HideTextMesh() => textMesh.gameObject.SetActive(false);

    /// <summary>Limp, he flies off, and soon his tiles are the player's.</summary>
    public void SetDoll(bool active)
    {
        if (active) doll.Fall(Vector3.zero);
        else doll.Stand();
        // Whoever stands is in nobody's way: others fall through him.
        foreach (Collider part in doll.colliders) part.enabled = active;
        if (!active) return;
        isDown = true;
        body.transform.SetParent(LevelMgr.Instance.curLevel.transform);
        Vector3 way = (PlayerMgr.Instance.Player.transform.position - transform.position) with { y = 0 };
        doll.root.AddForce(way.normalized * Push);
        CallLater(nameof(EnemyDown), 1.8f);
        CallLater(nameof(PlayerAddTile), 0.5f);
    }

    public void EnemyDownAnim()
    {
        Effects.Show("Hit", transform.position + Vector3.up);
        SetDoll(true);
    }

    public void EnemyDown() => body.SetActive(false);

    /// <summary>A chest's shot hits him: he flies off, his tower sinks, and his point is free.</summary>
    public void Fell()
    {
        isFelled = true;
        HideTextMesh();
        EnemyDownAnim();
        foreach (PointInfo point in LevelInfo.Instance.pointRoot.GetComponentsInChildren<PointInfo>())
            if (point.EnemyInfo == this) point.EnemyInfo = null;
        putPosTF.TweenPosition(putPosTF.position + Vector3.down * 12, 0.6f).Ease(Ease.QuadIn).OnEnd(() => putPosTF.gameObject.SetActive(false));
    }

    public void PlayerAddTile()
    {
        if (isFelled) return;
        Send.SendMsg(SendType.MeetEnemy, this);
        Send.SendMsg(SendType.AddEnemyDown);
        Send.SendMsg(SendType.AddEnemyTile);
    }

    /// <summary>He strikes back.</summary>
    public void AttackAnim()
    {
        if (anim == null) return;
        anim.SetBool("Attack", true);
        CallLater(nameof(SendPlayerDown), 0.2f);
    }

    public void AttackAnimOver()
    {
        if (anim != null) anim.SetBool("Attack", false);
    }

    public void SendPlayerDown() => Send.SendMsg(SendType.PlayerDown);
}
