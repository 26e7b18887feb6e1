/*
 * Keeps the state of one house and decides how a run ends. Awake gathers the rooms and the walker
 * with their starting places; Start adds the locks and the toilet and listens for the finish and
 * reset messages, which Exit has to undo. A win comes in through OnTouchToiletEvent and a loss
 * through Fail, and both play a clip before they report. Either flag may be set meanwhile, so the
 * late steps check isGameEnd and isGameReset first. Reset puts the parts back and leaves the
 * walker standing.
 */
using vusk.MiniGameBase;
using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>A house: its rooms, who walks in them, and how it ends. Dragging stands in its other file.</summary>
public partial class Level : Component
{
    const float ReportsAfter = 0.5f, ForgetsResetAfter = 1;

    /// <summary>The rooms, from above.</summary>
    [NotStored] public List<Rectangle> Walls = new();

    /// <summary>Where each room and the walker began.</summary>
    readonly Dictionary<Transform, Vector2> initPosDict = new();

    [NotStored] public Player player;
    [NotStored] public Rectangle selfRectTransform;

    /// <summary>The closed ones; the next key opens the first.</summary>
    [NotStored] public List<Lock> lockList = new();

    [NotStored] public GameObject toiletGo;

    /// <summary>The outer walls.</summary>
    [NotStored] public List<BoxCollider2D> colliders = new();

    /// <summary>When a room was dropped last, in real seconds.</summary>
    [NotStored] public float realTime;

    /// <summary>The game was reported, or began anew a moment ago: what is still on its way comes to nothing.</summary>
    [NotStored] public bool isGameEnd, isGameReset;

    [NotStored] public Tween lockTween;
    public SlotType slotType = SlotType.Small;
    public MapType mapType;

    Tween reporting, forgetting;

    static GameManager game => GameManager.Instance;

    /// <summary>Who loses touch now was carried away with a room, and has not walked.</summary>
    public bool hasJustDropped => Clock.realtimeSinceStartup - realTime < 0.001f;

    public override void Awake()
    {
        Input.multiTouchEnabled = false;
        foreach (Transform child in transform)
            if (child.TryGetComponent(out Wall _)) Walls.Add((Rectangle)child);
        foreach (Rectangle room in Walls) initPosDict.Add(room, room.localPosition);
        colliders.AddRange(GetComponents<BoxCollider2D>());
        player = transform.Find("player").GetComponent<Player>();
        initPosDict.Add(player.transform, player.transform.localPosition);
        selfRectTransform = (Rectangle)transform;
    }

    public override void Start()
    {
        isGameEnd = isGameReset = false;
        EventMessager.Instance.Register(Game_Finish, OnGameFinish);
        EventMessager.Instance.Register(Game_Reset, OnGameReset);
        // A house with fewer than four rooms leaves the remaining fields null instead of throwing.
        if (game.gameStatus is GameStatus.Guild1 or GameStatus.Guild2 or GameStatus.Guild3)
            (guildRt0, guildRt1, guildRt2, guildRt3) = (Walls.ElementAtOrDefault(0), Walls.ElementAtOrDefault(1), Walls.ElementAtOrDefault(2), Walls.ElementAtOrDefault(3));
        lockList.AddRange(GetComponentsInChildren<Lock>());
        FindToilet();
    }

    void FindToilet()
    {
        Toilet toilet = GetComponentInChildren<Toilet>();
        toiletGo = toilet == null ? null : toilet.gameObject;
    }

    /// <summary>
    /// Each of the two messages sets its own flag and clears the other, so the later one counts.
    /// </summary>
    void OnGameFinish(int key, object argument) => (isGameEnd, isGameReset) = (true, false);
    void OnGameReset(int key, object argument) => (isGameEnd, isGameReset) = (false, true);

    public void Exit()
    {
        foreach (DownStairs stairs in GetComponentsInChildren<DownStairs>(true)) stairs.Exit();
        foreach (Ladder ladder in GetComponentsInChildren<Ladder>(true)) ladder.Exit();
        EventMessager.Instance.UnRegister(Game_Finish, OnGameFinish);
        EventMessager.Instance.UnRegister(Game_Reset, OnGameReset);
    }

    public void Reset()
    {
        EndDrag();
        // Emptied because the loop below adds the locks again; they would be listed twice
        // otherwise.
        lockList.Clear();
        // A key still in flight, or a win not yet reported, must not reach into the new run.
        lockTween?.Stop();
        reporting?.Stop();
        foreach ((Transform moved, Vector2 at) in initPosDict)
        {
            moved.localPosition = at;
            InitAll<Snare>(moved, s => s.Init());
            InitAll<Trap>(moved, t => t.Init());
            InitAll<TouchObject>(moved, t => t.Init());
            InitAll<Lock>(moved, l =>
            {
                l.Init();
                lockList.Add(l);
            });
            InitAll<Toilet>(moved, t => t.Init());
            InitAll<DownStairs>(moved, s => s.Init());
            InitAll<Ladder>(moved, l => l.Init());
        }
        InitAll<Portal>(transform, p => p.Init());
        FindToilet();
        // Searched from the house and not from the rooms, since KeyFlyToLock may have hung a key
        // directly under the house.
        InitAll<Key>(transform, k => k.Init());
        // Has to follow the loop, which set his place relative to whatever parent he had, perhaps
        // the seat; Init hangs him under the house again and places him there.
        player.Init();
        game.gameStatus = GameStatus.Start;
        game.levelStatus = LevelStatus.Idle;
        AutoSortWall();
        // Lets the full second run anew: after resets at 0 and 0.6 s the flags clear at 1.6 s,
        // while the first timer would have cleared them at 1 s.
        forgetting?.Stop();
        forgetting = Tweens.Later(ForgetsResetAfter, ResetStatus).TiedTo(gameObject);
    }

    static void InitAll<T>(Transform below, Action<T> init) where T : Component
    {
        foreach (T part in below.GetComponentsInChildren<T>(true)) init(part);
    }

    void ResetStatus() => isGameEnd = isGameReset = false;

    public bool isWallContainPlayer(GameObject room) => player.IsContainWall(room);

    /// <param name="onComplete">Puts him onto the seat.</param>
    public void OnTouchToiletEvent(Action onComplete)
    {
        // Matters for a toilet without needKey; one with needKey does not call while a lock is
        // listed.
        if (lockList.Count > 0)
        {
            player.SetNegativeDir();
            return;
        }
        game.EndWalk();
        FindToiletEnter.Instance.Celebrate();
        // Switches the animator off, so it must come before PlayAnim, which switches it on for the
        // clip.
        player.StopPlay();
        // A reset less than a second ago may have left its flag set, which would swallow this win;
        // a message that comes later still sets one.
        ResetStatus();
        game.PlaySound("game_win");
        player.PlayAnim("player_win", () =>
        {
            onComplete();
            reporting = Tweens.Later(ReportsAfter, Success).TiedTo(gameObject);
        });
    }

    void Success()
    {
        if (!isGameEnd && !isGameReset) FindToiletEnter.Instance.Success();
    }

    public void Fail()
    {
        game.PlaySound("game_lose");
        player.PlayAnim("player_dead", () =>
        {
            if (!isGameEnd && !isGameReset) FindToiletEnter.Instance.Lose();
        });
    }

    public void KeyFlyToLock(Key key, float duration)
    {
        if (lockList.Count == 0) return;
        Lock next = lockList[0];
        // Taken out at takeoff, so that a second key flies to the next lock; the list holds the
        // locks to which no key has been sent.
        lockList.RemoveAt(0);
        key.transform.SetParent(transform);
        key.transform.SetAsLastSibling();
        lockTween = key.transform.TweenPosition(next.transform.position, duration).OnEnd(() =>
        {
            key.Hide();
            next.Unlock(() =>
            {
                game.PlaySound("lock_open");
                key.transform.SetParent(key.parent);
                next.Hide();
                // With two locks and keys fetched one after the other, the first leaves a count of
                // 1 and the toilet stays shut; the second brings it to 0.
                if (lockList.Count == 0 && toiletGo != null) toiletGo.GetComponent<Toilet>().Unlock();
            });
        });
    }
}
