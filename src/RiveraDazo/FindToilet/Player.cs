/*
 * Moves the walker by adding his speeds to his position in FixedUpdate. What he meets picks a way
 * of moving through the SetPlayer methods, which hand Go a status together with its three speeds.
 * StopPlay zeroes the speeds but keeps the status, so RestartPlay can take up the same movement.
 * Start remembers the starting values before its first Init, which brings them back for a new run.
 * Clips run as tasks, and a callback given to PlayAnim follows once the clip's length has passed.
 */
using System.Collections;
using vusk.MiniGameBase;
using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>He walks by himself, and what he meets tells him how to go on.</summary>
public class Player : Component
{
    const float Across = 1.5f, Along = 2.5f;

    /// <summary>He is in a hurry: the clips of his way are so much quicker.</summary>
    const float Hurry = 1.6f;

    [NotStored] public Animator animtor;
    [NotStored] public Body2D rigid;
    [NotStored] public BoxCollider2D boxCollider;

    /// <summary>Canvas units in each physics step.</summary>
    [NotStored] public float forwardSpeed = 1.5f, downSpeed = 4, upSpeed = 4;

    [NotStored] public PlayerStatus playstatus;

    /// <summary>1 to the right, -1 to the left.</summary>
    public int dir = 1;

    /// <summary>The room that he is in.</summary>
    public GameObject inWall;

    [NotStored] public int initDir;
    [NotStored] public Vector3 initPos;

    /// <summary>The stairs or the ladder that he is on.</summary>
    [NotStored] public GameObject specialObj;

    public Sprite forwardSp;

    /// <summary>An arrow beside him.</summary>
    public GameObject way;

    [NotStored] public GameObject InitInWall;

    static GameManager game => GameManager.Instance;

    public override void Awake()
    {
        animtor = GetComponent<Animator>();
        rigid = GetComponent<Body2D>();
        boxCollider = GetComponent<BoxCollider2D>();
    }

    public override void Start()
    {
        (initDir, initPos, InitInWall) = (dir, transform.localPosition, inWall);
        Init();
    }

    /// <summary>Back at his start, standing.</summary>
    public void Init()
    {
        // What follows the end of a clip, such as sitting down, belongs to the run before.
        StopTasks();
        (upSpeed, forwardSpeed, downSpeed) = (0, Across, 0);
        rigid.kind = BodyKind.Kinematic;
        dir = initDir;
        // Hung under the house before he is placed, because after a win he sits below the toilet,
        // and initPos is measured from the house.
        transform.SetParent(game.csLevel.transform, false);
        transform.localScale = new Vector3(dir, 1, 1);
        transform.localPosition = initPos;
        playstatus = PlayerStatus.Forward;
        Image image = GetComponent<Image>();
        image.sprite = forwardSp;
        image.SetNativeSize();
        inWall = InitInWall;
        // Comes last and sets all three speeds to 0, also the forward one given above; RestartPlay
        // later turns the kept Forward status into 1.5 again.
        StopPlay();
    }

    /// <summary>While he stands, his face does not tell where he will go.</summary>
    public override void Update() =>
        way.SetActive(playstatus == PlayerStatus.Forward && game.gameStatus is not (GameStatus.Start or GameStatus.Drag or GameStatus.End));

    public override void FixedUpdate()
    {
        if (game.gameStatus is GameStatus.End or GameStatus.Pause or GameStatus.Guild1 or GameStatus.Guild2 || game.csLevel.isGameEnd) return;
        Vector3 at = transform.localPosition;
        // On a slope down to the left, with dir -1 and DownEdge, each step changes x by -1.5 and y
        // by -2.5.
        transform.localPosition = new Vector3(at.x + forwardSpeed * dir, at.y - downSpeed + upSpeed, 0);
    }

    public void StopPlay()
    {
        animtor.enabled = false;
        forwardSpeed = upSpeed = downSpeed = 0;
    }

    public void RestartPlay()
    {
        if (game.gameStatus == GameStatus.End) return;
        animtor.enabled = true;
        switch (playstatus)
        {
            case PlayerStatus.Forward: SetPlayerForward(); break;
            case PlayerStatus.Up: SetPlayerUp(); break;
            case PlayerStatus.Down: SetPlayerDown(); break;
            case PlayerStatus.SpecialDown: SetPlayerSpecialDown(); break;
            case PlayerStatus.UpEdge: SetPlayerUpEdge(); break;
            case PlayerStatus.DownEdge: SetPlayerDownEdge(); break;
        }
    }

    public void SetPlayerForward() => Go(PlayerStatus.Forward, Across, 0, 0, "player_forward");
    public void SetPlayerUp() => Go(PlayerStatus.Up, 0, Along, 0, "player_climb");
    public void SetPlayerDown() => Go(PlayerStatus.Down, 0, 0, Along, "player_climb");
    /// <summary>
    /// Names no clip, so the one that played before goes on.
    /// </summary>
    public void SetPlayerUpEdge() => Go(PlayerStatus.UpEdge, Across, Along, 0);
    public void SetPlayerDownEdge() => Go(PlayerStatus.DownEdge, Across, 0, Along);

    public void SetPlayerSpecialDown()
    {
        Go(PlayerStatus.SpecialDown, 0, 0, Along);
        // Go has just switched the animator on, so this has to follow it; he sinks in a frozen
        // pose.
        animtor.enabled = false;
    }

    void Go(PlayerStatus status, float forward, float up, float down, string animation = null)
    {
        (playstatus, forwardSpeed, upSpeed, downSpeed) = (status, forward, up, down);
        animtor.enabled = true;
        if (animation is not null) PlayAnim(animation, null);
    }

    public void SetNegativeDir()
    {
        Face(-dir);
        EventMessager.SendEvent(Event_Collider, PlayerStatus.Forward);
    }

    public void ResetDir() => Face(1);

    void Face(int dir)
    {
        this.dir = dir;
        // The negative scale mirrors his picture, so that it faces the way dir moves him.
        transform.localScale = new Vector3(dir, 1, 1);
    }

    public void PlayAnim(string animName, Action onComplete) => StartTask(StartPlayAnim(animName, onComplete));

    IEnumerator StartPlayAnim(string animName, Action onComplete)
    {
        animtor.enabled = true;
        // Only clips without a callback are hurried. One with a callback runs at normal speed,
        // because the wait below lasts clip.length: at 1.6 a clip of 1 s would be over after 0.625
        // s and the callback late.
        animtor.speed = onComplete is null ? Hurry : 1;
        animtor.Play(animName);
        foreach (Clip clip in animtor.clips)
        {
            // If no clip has this name, the loop ends without waiting and onComplete is not
            // called.
            if (clip.name != animName) continue;
            yield return Wait.Seconds(clip.length);
            onComplete?.Invoke();
        }
    }

    public void SetInWall(GameObject wall) => inWall = wall;
    public void SetEventObj(GameObject obj) => specialObj = obj;
    public bool IsContainWall(GameObject wall) => wall == inWall;
}
