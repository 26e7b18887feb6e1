/*
 * Runs one fish between ropes: its number, its look, its mouth and, for the player, his swims.
 * Init builds the parts and fills them through SetData, which picks the figure and shows the
 * number. Later each RopeChange message reaches CheckPath, which asks the referee for a route and
 * hands it to pathMove. Meals and pickups change _data.BasicFight and then call
 * UpdateDisplayFight, since the shown number does not follow by itself. PauseMove and ResumeMove
 * stand around such interruptions.
 */
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>A fish between ropes: the player, an enemy, or the boss.</summary>
public partial class PRBaseFish : Component
{
    static readonly int Open = Animator.Hash("Open"), IsBubble = Animator.Hash("IsBubble");

    /// <summary>How much he grows each time his number doubles, and what the channels have room for.</summary>
    const float Growth = 0.16f, Largest = 1.6f;

    [NotStored] public FishType FishType;

    /// <summary>Kept for the templates.</summary>
    public bool isPlayer;
    [NotStored] public bool isAlive, isProgressEat;
    [NotStored] public PRBaseFish currentToEatFish;

    /// <summary>Somebody eats it: it does not swim on, even if it was just taking a number.</summary>
    bool isPrey;

    /// <summary>The number over the fish.</summary>
    public GameObject fightGo;
    /// <summary>
    /// Lives under the game canvas, not under the fish, so hiding or removing the fish does not
    /// take it along; Die destroys it separately.
    /// </summary>
    [NotStored] public BubbleFightFollow currentfight;
    /// <summary>
    /// BasicFight decides who eats whom; currentDisplayFight is derived from it and stays stale
    /// until UpdateDisplayFight.
    /// </summary>
    [NotStored] public PRFishData _data;
    PRDetectFish _detectFish;
    /// <summary>
    /// Null for everyone but the player, and for him too after CloseMove.
    /// </summary>
    PRMoveFollowPath pathMove;
    DetectItem _detectItem;

    /// <summary>By number: its body (kept for the tools), its mouth, and its look.</summary>
    public UDictionary<int, FishSize> _ColliderSizeDic = new(), _detectBoxSizeDic = new(), _SkeletonSizeDic = new();
    [NotStored] public int level;

    /// <summary>Holds the body.</summary>
    public Transform FishPicture;
    Animator _currentAnimator;
    BoneFigure _skeletonMecanim;

    /// <summary>Kept: nothing here lasts.</summary>
    [NotStored] public BaseItem currentItem;

    static PRGameMgr referee => (PRGameMgr)Managers.referee;

    public int currentBasicFight => _data.BasicFight;
    public int GetCurrentFight() => _data.BasicFight;
    public bool CompareFightNum(int other) => other < _data.BasicFight;

    /// <summary>
    /// The type is set first and the number copied before SetData, because SetData branches on the
    /// one and writes to the other.
    /// </summary>
    public void Init(int id, FishType type)
    {
        (FishType, level, isAlive) = (type, 1, true);
        bool isHero = type == FishType.Player;
        currentfight = Copy(fightGo, Managers.ui.gameCanvas.transform).GetComponent<BubbleFightFollow>();
        currentfight.Init(transform);
        _detectFish = GetComponentInChildren<PRDetectFish>(true);
        _detectItem = GetComponentInChildren<DetectItem>(true);
        SetData(id);
        // No fallback here, unlike the look in SetMotion: the ID needs an entry of its own.
        FishSize mouth = _detectBoxSizeDic[_data.ID];
        _detectFish.Init(mouth.size, mouth.offset, isHero);
        if (_detectItem != null)
        {
            _detectItem.Init(mouth.size, isHero);
            Managers.messages.RegisterListener(MessageCenter.PRMessageType.DetectItem, HandleItemMsg);
            Managers.messages.RegisterListener(MessageCenter.PRMessageType.ItemDone, ItemDone);
        }
        // The boss starts no meal by touch; the referee's duel calls ProgressEat or Devour
        // directly.
        if (type == FishType.Boss) _detectFish.gameObject.SetActive(false);
        if (!isHero) return;
        pathMove = GetComponent<PRMoveFollowPath>();
        // Where he goes back to when something comes by before his first swim.
        pathMove.currentTargetPos = transform.position;
        Managers.messages.RegisterListener(MessageCenter.PRMessageType.RopeChange, CheckPath);
    }

    public void SetData(int id)
    {
        // An id that is not in the table gives a row of zeros.
        PRFishConfig row = referee.GetFishDataByID(id);
        _data = new PRFishData(row.ID, row.BasicFight, row.BasicFight);
        // Must come before the animator calls below, as it fetches the animator of the new figure.
        SetMotion();
        _currentAnimator.SetBool(IsBubble, false);
        _currentAnimator.SetBool(Open, false);
        _currentAnimator.Play("Switch");
        UpdateDisplayFight();
    }

    public void SetMotion()
    {
        if (_skeletonMecanim != null)
        {
            _currentAnimator = null;
            Destroy(_skeletonMecanim.gameObject);
        }
        _skeletonMecanim = Managers.skins.GetMecanimById(_data.ID, FishPicture);
        Transform look = _skeletonMecanim.transform;
        bool isHero = FishType == FishType.Player;
        if (_SkeletonSizeDic.TryGetValue(_data.ID, out FishSize size))
        {
            // A zero offset or size in an entry means that the figure keeps its own. The player
            // gets 0.3 more on both axes: 0.2 becomes 0.5.
            if (size.offset != Vector2.zero) look.localPosition = size.offset;
            if (size.size != Vector2.zero) look.localScale = isHero ? new Vector3(size.size.x + 0.3f, size.size.y + 0.3f, 0.3f) : new Vector3(size.size.x, size.size.y, 0);
        }
        else
        {
            look.localPosition = new Vector3(0.15f, -0.2f, 0);
            look.localScale = Vector3.one * (isHero ? 0.3f : 0.25f);
        }
        _currentAnimator = _skeletonMecanim.GetComponent<Animator>();
        _skeletonMecanim.sortingLayerName = "Top";
    }

    /// <summary>
    /// Both fish share one sorting layer, so the prey at -1 is drawn behind its eater at 0.
    /// </summary>
    public void SetDisplayLayer(bool isWaitToEat) => _skeletonMecanim.sortingOrder = isWaitToEat ? -1 : 0;

    public void UpdateDisplayFight()
    {
        // Rounded down, for show only: with a fightMg of 1.5, 5 is shown as 7, but still fights as
        // 5.
        _data.currentDisplayFight = (int)MathF.Floor(referee.fightMg * _data.BasicFight);
        currentfight.SetNum(_data.currentDisplayFight, FishType == FishType.Player);
        if (FishType != FishType.Player) return;
        Managers.ui.UpdateProgress(_data.currentDisplayFight);
        // Measured against his number in the table: from 10 to 40 is two doublings, so 1.32; the
        // cap of 1.6 comes at about 135. Below 10 he keeps size 1. The cast keeps 15 / 10 from
        // becoming 1.
        FishPicture.TweenScale(Math.Clamp(1 + Growth * MathF.Log2((float)_data.BasicFight / referee.GetFishDataByID(_data.ID).BasicFight), 1, Largest), 0.5f).Ease(Ease.BackOut);
    }

    public void SetFightNum(int n) => _data.BasicFight = n;

    public void AddFightNum(int n)
    {
        _data.BasicFight += n;
        // Other amounts appear with the next UpdateDisplayFight.
        if (n == 1) currentfight.SetNumWithOne(_data.BasicFight);
    }

    /// <summary>Turns to the side on which something is.</summary>
    public void FlipToTarget(float x, float y)
    {
        Vector3 place = transform.position, angles = transform.eulerAngles;
        // Angle 0 faces right and 180 left. Testing it first makes repeated calls harmless, and an
        // equal x changes nothing.
        if (x < place.x && angles.y == 0) transform.eulerAngles = new Vector3(angles.x, 180, angles.z);
        else if (x > place.x && angles.y != 0) transform.eulerAngles = new Vector3(angles.x, 0, angles.z);
    }

    void FlipTo(PRBaseFish other) => FlipToTarget(other.transform.position.x, other.transform.position.y);

    public void PauseMove()
    {
        _detectFish.gameObject.SetActive(false);
        if (pathMove != null) pathMove.isMoving = false;
    }

    public void ResumeMove()
    {
        if (isPrey) return;
        _detectFish.gameObject.SetActive(true);
        if (pathMove == null) return;
        pathMove.CheckOverToTarget();
        pathMove.PauseMoving(true);
    }

    /// <summary>The duel begins.</summary>
    public void CloseMove()
    {
        PauseMove();
        if (pathMove != null) Destroy(pathMove);
        // Cleared so that later PauseMove and ResumeMove calls skip the swim.
        pathMove = null;
    }

    public void InitMove()
    {
        List<Vector2> route = referee.InitMove(out bool isFound);
        // Here an empty route counts as none, and he waits at the start for a rope to move.
        if (isFound) Swim(route, true);
    }

    /// <summary>A rope has moved.</summary>
    public void CheckPath(Message message)
    {
        // Found means not null here, so unlike in InitMove an empty route would pass.
        List<Vector2> route = referee.GetCurrentPath(out bool isFound);
        if (!isFound)
        {
            // He looks around, and stays.
            FishPicture.PunchRotation(new Vector3(0, 0, 14), 0.5f, 6);
            // This move may have left the level without a solution, so the referee searches again.
            referee.LookAhead();
            return;
        }
        if (referee.isInTut) referee.CloseTutFirstStep();
        // Reached once there is a route; while he stays, patrols keep swimming.
        foreach (PRPatrol patrol in Managers.levels.curLevel.GetComponentsInChildren<PRPatrol>()) patrol.Pause();
        Swim(route, false);
    }

    void Swim(List<Vector2> route, bool isInitMove)
    {
        // A route through the start, when he is elsewhere, is not drawn, yet he still swims it.
        referee.ShowWay(route);
        pathMove.StartPathMove(route, isInitMove);
        // Switches the pegs off through RefreshNode, which casts the body to bool.
        Managers.messages.SendMessage(MessageCenter.PRMessageType.SwitchNode, false);
    }

    // Kept for the tools.
    public void SyncPos() => pathMove.SyncPos();
    public void ReturnIdle() => transform.TweenRotation(Vector3.zero, 0.5f);

    /// <summary>For the tools: the sizes of a fish of the sea.</summary>
    public void CopyDataFromBubble()
    {
        // Without a BaseFish on the same object nothing changes; _SkeletonSizeDic is left as it
        // is.
        if (TryGetComponent(out BaseFish fish)) (_ColliderSizeDic, _detectBoxSizeDic) = (fish._ColliderSizeDic, fish._detectBoxSizeDic);
    }
}
