/*
 * Holds the state of the round and the three callbacks through which other components learn of
 * start, win and loss. The start button invokes startCallBack, which moves the state from prepare
 * to game; a win or a loss moves it to end, plays its sounds and animates its picture before
 * telling LevelEnter. During prepare, Update carries one block from Pick through Drag to Drop.
 */
using vusk.MiniGameBase;

namespace BuildingBlocks;

/// <summary>The phases of a round, and the finger that drags blocks before it starts.</summary>
public class GameManager : MonoSingleton<GameManager>
{
    const int PickSound = 1, WinSound = 6, LossSound = 7, GhostSound = 8;

    /// <summary>Metres around a block in which a finger still takes it.</summary>
    const float Reach = 0.3f;

    const float LeastMove = 0.01f;

    /// <summary>All that belongs to a level adds itself before its first frame.</summary>
    public Action startCallBack, winCallBack, loseCallBack;

    public GameObject effectSuccess;
    public LevelEnter levelEnter;

    [NotStored] public E_GameState state;

    /// <summary>What is being dragged, or null, and where the finger was.</summary>
    [NotStored] public Transform block;
    [NotStored] public Vector3 lastMousePos;

    static Vector3 finger => CameraManager.Instance.mainCam.ScreenToWorldPoint(Input.mousePosition);

    public override void Start()
    {
        startCallBack += () => state = E_GameState.game;
        loseCallBack += () =>
        {
            // BearHead and DeadZone report a loss only in the game state, so leaving it here keeps
            // a second hit from ending the round again.
            state = E_GameState.end;
            AudioManager.Instance.PlayOneceMusic(LossSound);
            AudioManager.Instance.PlayOneceMusic(GhostSound);
            DoBlendScale(GamePanel.Instance.Fail, levelEnter.OnFail);
        };
        winCallBack += () =>
        {
            state = E_GameState.end;
            BuildingBlocksEnter.Instance.Celebrate();
            AudioManager.Instance.PlayOneceMusic(WinSound);
            effectSuccess.SetActive(true);
            DoBlendScale(GamePanel.Instance.Success, levelEnter.OnWin);
        };
    }

    public override void Update()
    {
        if (state != E_GameState.prepare) return;
        if (Input.GetMouseButtonDown(0) && !IsOnUI(Input.mousePosition, out _)) Pick();
        if (block == null) return;
        if (Input.GetMouseButton(0)) Drag();
        if (Input.GetMouseButtonUp(0)) Drop();
    }

    void Pick()
    {
        Collider2D found = BlockAt(finger);
        if (found == null) return;
        block = found.transform;
        lastMousePos = finger;
        MiniVibration.PlayPreset(MiniVibration.PresetType.MediumImpact);
        AudioManager.Instance.PlayOneceMusic(PickSound);
        if (Guide.Instance != null) Guide.Instance.ChangeChoose(block.gameObject);
    }

    /// <summary>The block under the finger, or the nearest beside it: planks are thin.</summary>
    static Collider2D BlockAt(Vector2 point)
    {
        int layers = 1 << Layers.Number("L12");
        Collider2D found = Physics2D.At(point, layers);
        // Distance is measured to the collider's nearest point, not its middle, so a long plank
        // isn't at a disadvantage. A finger 0.2 m above a plank misses it but still takes it,
        // within 0.3 m. With nothing near, MinBy gives null and Pick stops.
        return found != null ? found : Physics2D.Overlap(Probe2D.Circle(point, Reach), layers).MinBy(near => Vector2.Distance(near.ClosestPoint(point), point));
    }

    void Drag()
    {
        Vector3 p = finger;
        // A tap without real movement leaves the block in place; past 0.01 m its middle jumps to
        // the finger.
        if (Vector3.Distance(p, lastMousePos) <= LeastMove) return;
        block.position = new Vector3(p.x, p.y, p.z + 10);
        lastMousePos = p;
    }

    void Drop()
    {
        // ChangePos settles the block or returns it to its last good place, so it must run before
        // the block is forgotten.
        block.GetComponent<Block>().ChangePos();
        lastMousePos = Vector3.zero;
        block = null;
    }

    public static bool IsOnUI(Vector2 screenPosition, out List<PointerHit> results)
    {
        results = new();
        EventSystem.current.RaycastAll(new PointerEvent { position = screenPosition }, results);
        return results.Count > 0;
    }

    /// <summary>
    /// Scales the object to 1, dips to 0.8 and returns to 1, then invokes endCallBack, which may be
    /// null.
    /// </summary>
    public static void DoBlendScale(GameObject obj, Action endCallBack = null)
    {
        Transform shown = obj.transform;
        Tweens.Sequence().Append(shown.TweenScale(1, 1)).Append(shown.TweenScale(0.8f, 0.2f)).Append(shown.TweenScale(1, 0.3f))
            .Call(() => endCallBack?.Invoke()).TiedTo(obj);
    }
}
