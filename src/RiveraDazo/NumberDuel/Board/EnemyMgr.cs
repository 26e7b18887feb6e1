namespace NumberDuelEnter;

/// <summary>Stands on his tiles and waits. Whoever has fewer falls.</summary>
public class EnemyMgr : Component
{
    /// <summary>Of a push that lasts one step and throws him off his tiles.</summary>
    const float Push = -15500;

    public int BattleNum;
    public Transform addPosTF, putPosTF;

    TextMesh textMesh;
    GameObject body;
    Animator anim;
    LimpFigure doll;
    float addStartPos_y;

    public override void Start()
    {
        textMesh = GetComponentInChildren<TextMesh>();
        body = transform.Find("charModel").gameObject;
        (addPosTF, putPosTF) = (transform.Find("AddTilePos"), transform.Find("PutTilePos"));
        anim = GetComponentInChildren<Animator>();
        doll = GetComponentInChildren<LimpFigure>();
        addStartPos_y = addPosTF.position.y;
        BattleNum = int.Parse(textMesh.text);
        TileMgr.Instance.InitTile(BattleNum, addPosTF, putPosTF, addStartPos_y, gameObject);
        SetDoll(false);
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

    public void PlayerAddTile()
    {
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
