using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>
/// An actor, a weapon or a summoned creature of a battle. While loaded it has its model on a node of the stage and plays
/// skills on that node's director; a weapon has no model of its own.
/// </summary>
[ScriptSlots]
public partial class Role : LoadingTask
{
    [Flags]
    public enum State { Unknown, Dead, OnHit }

    public static string roleRes = "animations/characters/22_feituzhanshi/edit_22_feituzhanshi.prefab";

    /// <summary>Stands in for any actor; see <see cref="LoadDefault"/>.</summary>
    public static GameObject roleProto;
    public static bool loadProto = true;

    public uint id;

    /// <summary>The model's template; null for a weapon.</summary>
    public string res;

    /// <summary>0 to 5 the lower side, 6 to 11 the upper; a summoned one has its master's.</summary>
    public int position;
    public Role master;
    public bool isBoss;
    public bool isPvpEnemy;
    public GameObject roleGO;
    public BattlePlayer player;
    public BattleActorNode node;
    public BattleHudData hudData = new();
    public BattleBubbleData bubbleData = new();
    public State roleState;
    public TimelineDirector director;
    public SoundSource audio;

    /// <summary>The model is the stand-in.</summary>
    public bool isDefaultRes;
    public LoadingState loadingState;
    public bool isSimpleShadow;

    /// <summary>Counts what was asked for: an answer to an older request is given back.</summary>
    int requests;

    // Kept: a new role changes the player's setting, a reused one does not. Scripts set it after registering actors.
    public Role(BattlePlayer player)
    {
        this.player = player;
        if (player != null) player.EnableInterruptSkillBySelf = false;
    }

    public void Init(uint id, string res, int pos)
    {
        Init(id);
        (this.res, position) = (res, pos);
        bubbleData.valid = false;
        roleState = State.Unknown;
    }

    public void Init(uint id)
    {
        this.id = id;
        loadingState = LoadingState.Unloaded;
        requests++;
    }

    public void Init(uint id, string res, Role master)
    {
        Init(id);
        (this.res, this.master, position) = (res, master, master.position);
        roleState = State.Unknown;
    }

    // Kept for scripts, which replace it: a player makes its table of events.
    public static void Init() { }

    public void SetHud(uint id, int hp, int mp, int maxhp, int maxmp, int level, string faction, bool isLargeHp, int hpLayer, bool isBoss)
    {
        hudData.id = id;
        hudData.hp = hp;
        hudData.mp = mp;
        hudData.hp_max = Math.Max(1, maxhp);
        hudData.mp_max = Math.Max(1, maxmp);
        hudData.level = level;
        hudData.faction = faction;
        hudData.isLargeHp = isLargeHp;
        hudData.layerCount = hpLayer;
        hudData.bossHpData.isBoss = isBoss;
        hudData.sp_max = (float)hudData.hp_max;
        hudData.first = null;
    }

    public void SetBossData(double hpStart, double hpEnd) => hudData.bossHpData.AddData(new BossHpData(hpStart, hpEnd));

    public void SetBubbleData(string heroName, int starLv, string info1, string info2, int campID, string words)
    {
        bubbleData.valid = true;
        bubbleData.heroName = heroName;
        bubbleData.starLv = starLv;
        bubbleData.info1 = info1;
        bubbleData.info2 = info2;
        bubbleData.campID = campID;
        bubbleData.words = words;
    }

    /// <summary>Takes effect when the model is attached.</summary>
    public void EnableSimpleShadow(bool enable) => isSimpleShadow = enable;

    /// <summary>Puts it away and makes it as new for another battle.</summary>
    public void Clear()
    {
        Unload();
        (id, res, position, master) = (0, null, 0, null);
        isBoss = isPvpEnemy = isSimpleShadow = false;
        hudData = new();
        bubbleData = new();
        roleState = State.Unknown;
    }

    /// <summary>As at the battle's start.</summary>
    public void Reset()
    {
        if (node != null) node.Reset();
        if (node != null && node.card != null) Return(node.card);
        roleState = State.Unknown;
    }

    /// <summary>Whoever was cut off on his way stands at his place again, at rest.</summary>
    void Return(Card card)
    {
        // Off and on: its animator forgets what it was about to do.
        card.gameObject.SetActive(false);
        card.gameObject.SetActive(true);
        card.transform.localRotation = Rotation.identity;
        card.SetupTransform(node.aligmentBounds, node.transform, node.order);
        if (!node.isSimpleShadow) return;
        card.EnableSimpleShadow(true);
        card.EnableShadow(true);
    }

    public bool IsDead() => IsState(State.Dead);

    public void NotifyDead()
    {
        roleState |= State.Dead;
        if (player != null && player.hub != null) player.hub.NotifyDead(this);
    }

    public void NotifyRevive()
    {
        RemoveState(State.Dead);
        if (player != null && player.hub != null) player.hub.NotifyRevive(this);
    }

    public void SetState(State state)
    {
        if (state == State.Dead) NotifyDead();
        else roleState |= state;
    }

    public void RemoveState(State state) => roleState &= ~state;
    public bool IsState(State state) => (roleState & state) != 0;

    // Kept for scripts, which replace it: runs at the end of each frame.
    public void LateUpdate() { }
}
