/*
 * Keeps the player's boxer in step with the level and the fight, mostly by answering messages.
 * Each finished level gives the one PlayerItemView a new boxer; strokes throw him while CanMove
 * holds, and StartBattle gives him the nearest opponent as target. Damage is passed on to the
 * view, and PlayerDeath leaves here as GameLoss. Init needs LevelMgr to have built the ring, since
 * the boxer's place comes from there.
 */
using RiveraDazo.Kits.Launch;

namespace DrawPunchEnter;

/// <summary>The player: his boxer, his strokes, and the arrows towards opponents out of sight.</summary>
public partial class PlayerMgr : Singleton<PlayerMgr>
{
    public const int DEFAULT_PLAYER_BLOOD = 200;
    const float FarthestTarget = 9999;
    const int MostArrows = 20;

    PlayerItemView itemView;

    public PlayerItemView ItemView => itemView;

    /// <summary>He has swiped in this fight, so everybody may go at him.</summary>
    public bool IsPlayerMove { get; private set; }

    /// <summary>Strokes throw him; not during a special blow.</summary>
    public bool CanMove { get; private set; } = true;

    /// <summary>
    /// The first LevelCreateComplete goes out in LevelMgr's Init, before this class listens, so the
    /// first boxer is made here directly; later ones come through OnLevelCreateComplete.
    /// </summary>
    public void Init()
    {
        FindRecognizer();
        CreateView();
        InitMsg();
    }

    void CreateView()
    {
        Transform point = LevelMgr.Instance.PlayerPointTR;
        if (point == null) return;
        GameObject boxer = ObjectPool.Instance.Get("Role", "Player", point, true);
        // The view outlives the level; only the boxer inside it is exchanged, until Clear drops
        // the view.
        itemView ??= new PlayerItemView();
        itemView.Init(boxer);
        itemView.SetData(point);
        itemView.SetBlood(DEFAULT_PLAYER_BLOOD);
        Send.SendMsg(SendType.CreatePlayerComplete);
    }

    void InitMsg() => Listen(true);

    void ClearMsg() => Listen(false);

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.CtrlUp, OnCtrlUp), (SendType.HideLine, OnHideLine), (SendType.CtrlDown, OnCtrlDown), (SendType.CtrlDrag, OnCtrlDrag),
        (SendType.EnemyATK, OnEnemyATK), (SendType.SkillStart, OnSkillStart), (SendType.SkillComplete, OnSkillComplete), (SendType.RestartGame, OnRestartGame),
        (SendType.PlayerDeath, OnPlayerDeath), (SendType.TryShowNearEnemy, OnShowNearEnemy), (SendType.BeforeBattleBonus, OnBeforeBattleBonus),
        (SendType.PlayerMoveComplete, OnPlayerMoveComplete), (SendType.LevelCreateComplete, OnLevelCreateComplete));

    public void Clear()
    {
        lineProxyList.Clear();
        ForgetStrokes();
        itemView?.Clear();
        ClearMsg();
        // The next game has objects of its own.
        itemView = null;
    }

    public void StartBattle()
    {
        IsPlayerMove = false;
        itemView?.StartBattle();
        GetATKTarget();
    }

    void GetATKTarget()
    {
        if (itemView is null) return;
        (Transform nearest, float least) = (null, FarthestTarget);
        foreach (EnemyItemView enemy in EnemyMgr.Instance.EnemyItemViewList)
        {
            if (!enemy.isUp) continue;
            float distance = Vector3.Distance(enemy.BodyTR.position, itemView.BodyTR.position);
            // Strictly less, so of two equally near opponents the earlier in the list stays. With
            // nobody up the target becomes null.
            if (distance < least) (nearest, least) = (enemy.BodyTR, distance);
        }
        itemView.SetTarget(nearest);
    }

    public void Update()
    {
        if (BattleMgr.Instance.state is not (BattleState.Game or BattleState.GameOver)) return;
        if (itemView is { State: not RoleState.None }) itemView.Update();
        // Ink goes on fading after the fight is decided, even without a boxer.
        foreach (LineProxy line in lineProxyList) line.Update();
    }

    public void FixedUpdate() => itemView?.FixedUpdate();

    void OnSkillStart(object[] _) => CanMove = false;
    void OnSkillComplete(object[] _) => CanMove = true;
    void OnEnemyATK(object[] args) => itemView?.BeAtk((int)args[0]);
    void OnLevelCreateComplete(object[] _) => CreateView();
    void OnPlayerDeath(object[] _) => Send.SendMsg(SendType.GameLoss);

    void OnBeforeBattleBonus(object[] args)
    {
        Log.Info("bonusType " + args[0]);
        itemView.SetBonusEffect((BonusType)args[0]);
    }

    void OnPlayerMoveComplete(object[] _)
    {
        // Only the first dash of a stroke is prolonged, and only if the finger is still down when
        // it ends; CheckDown arms this again for the next stroke.
        if (!ctrlDown || !moveContinus) return;
        itemView.MoveContinus(new Vector2(lastMovePos.x, lastMovePos.y));
        moveContinus = false;
    }

    void OnRestartGame(object[] _)
    {
        OnHideLine(null);
        ForgetStrokes();
        itemView?.ClearData();
    }

    void OnShowNearEnemy(object[] args)
    {
        var angles = new List<float>();
        if (itemView is null) return;
        Vector3 own = itemView.BodyTR.position;
        // Nearest first, so that the limit of 20 arrows leaves out the farthest.
        foreach (Vector3 place in ((List<Vector3>)args[0]).OrderBy(p => Vector3.Distance(p, own)))
        {
            Vector3 point = CameraMgr.Instance.camera.WorldToScreenPoint(place);
            if (point.x > 0 && point.x < Screen.width && point.y > 0 && point.y < Screen.height) continue;
            angles.Add(GetAngle(own + Vector3.forward, place, own));
            if (angles.Count == MostArrows) break;
        }
        // An empty list is sent too: it takes the arrows away once everybody is in the picture.
        Send.SendMsg(SendType.ShowNearEnemy, angles);
    }

    /// <summary>Degrees between two points as the centre sees them; below 0 clockwise from above.</summary>
    public static float GetAngle(Vector3 from, Vector3 to, Vector3 center)
    {
        (Vector3 a, Vector3 b) = ((from - center).normalized, (to - center).normalized);
        // Rounding can lift the product of two unit vectors just above 1, for which Acos has no
        // number.
        float angle = MathF.Acos(Math.Clamp(Vector3.Dot(a, b), -1, 1)) * Maths.ToDegrees;
        // From +z towards +x the cross product's y is 1, so an opponent to the right gets -90,
        // which turns his arrow clockwise.
        return Vector3.Cross(a, b).y > 0 ? -angle : angle;
    }
}
