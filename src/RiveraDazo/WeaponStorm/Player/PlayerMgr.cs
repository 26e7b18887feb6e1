/*
 * Owns the current PlayerItemView and turns messages into calls on it. CreatePlayer builds it at
 * the level's birth place, SwitchState plays what belongs to a new state, and m_Update moves the
 * ring along and lets him walk while the finger is down. Death destroys his object but keeps the
 * view, so its state still answers later messages; DestroyPlayer then drops the view. LevelMgr
 * must have set curLevelInfo before CreatePlayer comes.
 */
namespace WeaponStormEnter;

/// <summary>Makes the player's character for each run and leads him from state to state.</summary>
public class PlayerMgr : Singleton<PlayerMgr>
{
    /// <summary>The ring's middle above his feet.</summary>
    const float RingHeight = 0.5f;

    PlayerItemView itemView;

    /// <summary>Null between two runs.</summary>
    public PlayerItemView ItemView => itemView;

    static LevelInfo level => LevelMgr.Instance.curLevelInfo;

    public void Init() => Listen(true);

    public void Clear()
    {
        Listen(false);
        itemView = null;
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.CreatePlayer, OnCreatePlayer), (SendType.DestroyPlayer, OnDestroyPlayer), (SendType.EnemyAttack, OnEnemyAttack),
        (SendType.ChangePlayerState, OnChangePlayerState), (SendType.ShootEnemy, OnShootEnemy), (SendType.AddSKillValue, OnAddSkillValue),
        (SendType.ClearSkillTimer, OnClearSkillTimer), (SendType.PlayerWin, OnPlayerWin), (SendType.Replay, OnReplay));

    public void StartBattle() => SwitchState(PlayerState.Idle);

    public void SwitchState(PlayerState state)
    {
        // A repeated state is ignored, so when several swords of a blast send Idle together, it
        // takes effect once.
        if (itemView is null || state == itemView.State) return;
        switch (state)
        {
            case PlayerState.Idle:
                itemView.IsUsingSkill = false;
                itemView.PlayAnim("Stand");
                break;
            case PlayerState.Move: itemView.PlayAnim("Walk"); break;
            case PlayerState.UseSkill:
                if (WeaponMgr.Instance.followPlayerItemList.Count == 0) SwitchState(PlayerState.Idle);
                itemView.PlayAnim("Attack");
                itemView.UseSkill();
                break;
            case PlayerState.Dead:
                PressProxy.Pressing = false;
                // Destroys his object and the ring; itemView stays, so m_Update has to test
                // ItemGO.
                itemView.Clear();
                // Kept: he is gone by now, and nobody sees it. Only who falls is seen in it.
                itemView.PlayAnim("Death");
                Send.SendMsg(SendType.EnemyWin);
                break;
            case PlayerState.Complete:
                PressProxy.Pressing = false;
                itemView.PlayAnim("Victory");
                break;
        }
        // Set only after the case has run: messages sent from within it still meet the old state.
        itemView.State = state;
    }

    public void m_Update()
    {
        GameObject ring = WeaponMgr.Instance.WeaponRoot;
        if (itemView is null || itemView.ItemGO == null || ring == null) return;
        // The ring is no child of his, so his turns do not add to its spin. With his feet at
        // height 0, its middle is at 0.5.
        ring.transform.position = itemView.Trans.position + new Vector3(0, RingHeight, 0);
        if (itemView.State == PlayerState.Move && !level.IsOver && PressProxy.Pressing) itemView.PlayerMove();
    }

    void OnCreatePlayer(object[] _)
    {
        // A finger that is still down has to touch anew.
        PressProxy.Pressing = false;
        Transform birth = level.PlayerBirthPos;
        itemView = new PlayerItemView(CreateProxy.Instance.CreateObject("Player", birth.position, birth.rotation));
        SwitchState(PlayerState.Idle);
    }

    void OnDestroyPlayer(object[] _)
    {
        itemView?.Clear();
        itemView = null;
    }

    /// <summary>
    /// Only his object and the ring go here; the view is dropped when LoadLevel sends
    /// DestroyPlayer.
    /// </summary>
    void OnReplay(object[] _) => itemView?.Clear();

    void OnChangePlayerState(object[] args)
    {
        // The blast that won ends while he is already cheering.
        if (itemView is { State: not (PlayerState.Dead or PlayerState.Complete) }) SwitchState((PlayerState)args[0]);
    }

    void OnEnemyAttack(object[] _)
    {
        // A blow that was under way comes too late.
        if (level.IsOver) return;
        // Comes before the switch to Dead, which destroys the object whose position it reads.
        Effects.Caught(itemView.Trans.position);
        SwitchState(PlayerState.Dead);
        // Comes before LevelOver, because LevelMgr reads IsSucceed when that message arrives.
        level.SetSucceed(false);
        Send.SendMsg(SendType.LevelOver);
    }

    void OnPlayerWin(object[] _) => itemView?.Complete();
    void OnClearSkillTimer(object[] _) => itemView?.ClearSkillTimer();
    void OnAddSkillValue(object[] _) { }

    void OnShootEnemy(object[] args)
    {
        if (itemView is { CanShootWeapon: true } && WeaponMgr.Instance.followPlayerItemList.Count > 0) itemView.ShootEnemy((GameObject)args[0]);
    }
}
