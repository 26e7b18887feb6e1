/*
 * Keeps a rider for each game type, makes him when he is first needed, and passes messages on to
 * the one of the present run. Init comes first: it makes the object that holds the riders and
 * starts listening. InitPlayer then readies the rider for a run, StartBattle sets him moving, and
 * m_Update drives him step by step. After Clear, Init is needed again.
 */
namespace StackLadderEnter;

/// <summary>Hands the finger's moves to the rider of the present run, and drives him.</summary>
public class PlayerCtrl : Singleton<PlayerCtrl>
{
    public GameType curGameType;
    public Dictionary<GameType, PlayerProxy> playerDic = new();

    /// <summary>The pointer's last place on the screen.</summary>
    public Vector2 firstPos;

    public Transform playerCtrlTR;

    public void Init()
    {
        playerCtrlTR = new GameObject("PlayerCtrl").transform;
        InitMsg();
    }

    /// <summary>
    /// One table for both ways, so ClearMsg takes off exactly what InitMsg has put on.
    /// </summary>
    void Listen(bool listens) => Send.Listen(listens,
        (SendType.TotalReset, TotalReset), (SendType.StartBattle, StartBattle), (SendType.CtrlDown, CtrlDown), (SendType.CtrlDrag, CtrlDrag), (SendType.CtrlUp, CtrlUp),
        (SendType.UseSkinChange, UseSkinChange), (SendType.StackRollerUpgradeMsg, StackRollerUpgradeMsg));

    public void InitMsg() => Listen(true);

    public void ClearMsg() => Listen(false);

    public void Clear()
    {
        playerDic.Clear();
        // The riders hang below this object and go with it.
        if (playerCtrlTR != null) DestroyNow(playerCtrlTR.gameObject);
        playerCtrlTR = null;
        ClearMsg();
    }

    /// <summary>
    /// Null when the type has no rider, for example because his prefab is missing; callers must
    /// test for it.
    /// </summary>
    PlayerProxy current => playerDic.GetValueOrDefault(curGameType);

    /// <summary>Who stands on the ladder; null before there is one.</summary>
    public StackRollerPlayer rider => playerDic.GetValueOrDefault(GameType.StackRoller) as StackRollerPlayer;

    public void InitPlayer()
    {
        curGameType = BattleCtrl.Instance.curGameType;
        if (curGameType != GameType.None && !playerDic.ContainsKey(curGameType)) GetPlayer();
        foreach ((GameType type, PlayerProxy player) in playerDic) player.gameObject.SetActive(type == curGameType);
        if (current == null) return;
        // The order matters. SetRoad puts him at 0 on the first piece, Reset then moves him on to
        // startDis, and Spawn places him by both. With Reset first he would start at 0 instead of
        // 15.
        current.SetRoad(RoadCtrl.Instance.GetRoad(curGameType));
        current.Reset();
        current.Spawn();
    }

    public void GetPlayer()
    {
        var holder = new GameObject(curGameType.ToString()).transform;
        holder.SetParent(playerCtrlTR, false);
        GameObject template = LocalAssetMgr.Instance.Load_Prefab(curGameType + "/Player");
        // Without a prefab no entry is made, so the next InitPlayer tries again.
        if (template == null) return;
        var player = Util.AddMissingComponent<StackRollerPlayer>(Copy(template, holder));
        player.Init();
        playerDic[curGameType] = player;
    }

    public void TotalReset(object[] _)
    {
        foreach (PlayerProxy player in playerDic.Values)
        {
            player.Reset();
            // Hidden but kept; InitPlayer shows him again.
            player.gameObject.SetActive(false);
        }
    }

    public void StartBattle(object[] _)
    {
        if (current != null) current.SwitchState(PlayerState.Move);
    }

    /// <summary>
    /// Without this the first drag would count the way from where the last finger left off.
    /// </summary>
    public void CtrlDown(object[] args) => firstPos = (Vector2)args[0];

    public void CtrlDrag(object[] args)
    {
        var at = (Vector2)args[0];
        // The step since the last message, in screen widths: from 540 to 648 on a screen 1080 wide
        // gives 0.1. firstPos then moves along, so steps are not counted twice.
        float input = (at.x - firstPos.x) / Screen.width;
        firstPos = at;
        if (current != null) current.Ctrl(input);
    }

    public void CtrlUp(object[] _) { }

    public void UseSkinChange(object[] args)
    {
        // Goes to the rider of the type named, present or not. One not made yet gets his skin when
        // he spawns.
        if (playerDic.TryGetValue((GameType)args[0], out PlayerProxy player)) player.ChangeSkin();
    }

    public void StackRollerUpgradeMsg(object[] args)
    {
        // args[1] is the number of blocks to add, and is read only for the Stick upgrade.
        if ((StackRollerUpgrade)args[0] == StackRollerUpgrade.Stick && rider.Exists(out StackRollerPlayer player)) player.AddStick((int)args[1]);
    }

    /// <summary>Once a step of physics.</summary>
    public void m_Update()
    {
        if (current != null) current.m_Update();
    }
}
