using System.Collections;
using vusk.MiniGameBase;

namespace DedoDaDazu;

/// <summary>The finger draws a stroke from box to box; when it lifts, the hero runs along it and goes to the duel.</summary>
public class DrawManager : GandryMonoSingleton<DrawManager>
{
    const float UpgradeSeconds = 2;

    static readonly int boxes = LayerMask.GetMask("L14");

    /// <summary>The stroke.</summary>
    [NotStored] public List<DrawBox> currentSelectDrawBoxs = new();

    /// <summary>The finger draws. (The name is fixed.)</summary>
    [NotStored] public bool mouseDoweing;
    [NotStored] public Camera mainCamera;

    /// <summary>What the finger met last; it is asked only once.</summary>
    [NotStored] public Transform lastRayTarget;

    /// <summary>From here to the finger the screen is searched.</summary>
    [NotStored] public Vector2 lastMousePos;

    /// <summary>Pixels between two places that are searched.</summary>
    public float rayCastInterDis;
    [NotStored] public LineRenderer lineRenderer;

    /// <summary>The piece that begins at the last box.</summary>
    [NotStored] public LineRenderer currentLineRenderer;

    /// <summary>Who is drawn along.</summary>
    [NotStored] public Character player;
    [NotStored] public bool isCanDraw;

    /// <summary>He runs. (The name is fixed.)</summary>
    [NotStored] public bool playerMoveing;

    DrawBox last => currentSelectDrawBoxs[^1];

    public override void Start()
    {
        mainCamera = GameManager.Instance.mainCamera;
        lineRenderer = DedoDaDazuEnter.allPrefabs.GetPrefab("Line").GetComponent<LineRenderer>();
    }

    public override void Update()
    {
        if (playerMoveing || !isCanDraw) return;
        Vector2 mouse = Input.mousePosition;
        if (Input.GetMouseButtonDown(0) && !GandryToolKit.Instance.IsOnUI()) Press(mouse);
        if (Input.GetMouseButtonUp(0)) Lift();
        if (mouseDoweing) Drawing(mouse);
        lastMousePos = currentSelectDrawBoxs.Count == 0 ? mouse : GandryToolKit.Instance.WorldToScreenPosition(last.transform.position, mainCamera);
    }

    Transform Hit(Vector2 screen)
    {
        Collider2D hit = Physics2D.At((Vector2)mainCamera.ScreenToWorldPoint(screen), boxes);
        return hit == null ? null : hit.transform;
    }

    static DrawBox BoxOf(Transform hit) => hit == null ? null : hit.GetComponent<DrawBox>();

    void Press(Vector2 mouse)
    {
        player = null;
        DrawBox box = BoxOf(Hit(mouse));
        if (box == null) return;
        if (!box.prop.TryGetComponent(out player))
        {
            ShowStart();
            return;
        }
        UIManager.Instance.EndGuide();
        if (!box.canDraw) return;
        player.transform.TweenScale(1.1f, 0.04f).Ease(Ease.Linear).Loop(2, true);
        SetOutline(true);
        mouseDoweing = true;
        lastMousePos = mouse;
        Add(box);
        HintManager.current.ClearHint();
    }

    /// <summary>Every stroke begins at the hero, who says so.</summary>
    static void ShowStart()
    {
        GameManager.PlaySound("LostDraw");
        GameManager.Instance.player.GetComponentInParent<DrawBox>().Hop();
    }

    void SetOutline(bool isOn)
    {
        if (player is Player hero && hero != null) hero.SetOutLineActive(isOn);
    }

    void Add(DrawBox box)
    {
        currentSelectDrawBoxs.Add(box);
        box.EnterDrawState();
        if (currentLineRenderer != null) currentLineRenderer.points[1] = currentLineRenderer.transform.InverseTransformPoint(box.transform.position);
        currentLineRenderer = box.StartLine();
    }

    void Lift()
    {
        if (!mouseDoweing) return;
        mouseDoweing = false;
        SetOutline(false);
        last.DropLine();
        currentLineRenderer = null;
        lastRayTarget = null;
        // A window that lost the focus has lifted no finger.
        if (currentSelectDrawBoxs.Count > 1 && !Input.canceled)
        {
            StartTask(PlayerMove());
            UIManager.Instance.hintBtn.interactable = false;
            return;
        }
        foreach (DrawBox box in currentSelectDrawBoxs)
        {
            box.ExitDrawState();
            box.DropLine();
        }
        currentSelectDrawBoxs.Clear();
    }

    /// <summary>Extends or shortens the stroke towards the finger. Kept: its very place is searched only in the next frame, when it is nearer.</summary>
    public void Drawing(Vector2 mouse)
    {
        Vector2 from = lastMousePos, way = mouse - from;
        float length = way.magnitude;
        Search(from);
        for (float s = rayCastInterDis; s < length; s += rayCastInterDis) Search(from + way * (s / length));
    }

    void Search(Vector2 screen)
    {
        Transform hit = Hit(screen);
        if (hit != null && hit == lastRayTarget) return;
        DrawBox box = BoxOf(hit);
        if (box != null && box.canDraw)
        {
            if (currentSelectDrawBoxs.Contains(box))
            {
                if (currentSelectDrawBoxs.Count > 1 && currentSelectDrawBoxs[^2] == box) TakeBack();
            }
            // Nothing steps across a corner.
            else if (Math.Abs(box.line - last.line) + Math.Abs(box.column - last.column) > 1) return;
            else
            {
                MiniVibration.PlayPreset(MiniVibration.PresetType.Selection);
                Add(box);
            }
        }
        lastRayTarget = hit;
    }

    void TakeBack()
    {
        MiniVibration.PlayPreset(MiniVibration.PresetType.Selection);
        DrawBox left = last;
        currentSelectDrawBoxs.Remove(left);
        left.ExitDrawState();
        left.DropLine();
        currentLineRenderer = last.LineRenderer;
        currentLineRenderer.points[1] = Vector3.zero;
    }

    /// <summary>He runs along the stroke, grows into a fighter, and goes to the duel.</summary>
    public IEnumerator PlayerMove()
    {
        if (player == null) yield break;
        UIManager.Instance.restartBtn.gameObject.SetActive(true);
        isCanDraw = false;
        playerMoveing = true;
        if (player is Player hero) hero.LeaveBox();
        var march = new March(player, currentSelectDrawBoxs, isDemonstration: false);
        for (IEnumerator steps = march.Run(); steps.MoveNext();) yield return steps.Current;
        if (march.hasArrived)
        {
            currentSelectDrawBoxs.Clear();
            player.transform.SetParent(transform, true);
            Arm();
        }
        playerMoveing = false;
    }

    void Arm()
    {
        player.SetModel(BattleModel(BattleManager.Instance.enemyName, GameManager.Instance.playerName));
        player.SetTeam(Team.Blue);
        player.IsMove(false);
        GameObject shine = ObjectPoolManager.Instance.Spawn("UpgradeEffect");
        shine.transform.position = player.model.position;
        shine.transform.SetParent(player.transform, true);
        shine.Delay(UpgradeSeconds, () => ObjectPoolManager.Instance.DeSpawn("UpgradeEffect", shine));

        DedoDaDazuEnter entry = DedoDaDazuEnter.Instance;
        CSVManager tables = CSVManager.Instance;
        if (tables.gameConfig.ratioEnemyAttackPower * tables.levelConfigs.EnemyATK <= player.ATK) GameManager.Instance.gameData.failNumber[entry.levelId - 1]++;
        Character arrived = player;
        this.Delay(0.2f, () =>
        {
            // After another try one may already draw with a new hero.
            if (arrived == null) return;
            GameManager.Instance.generateDrawBoxManager.gameObject.SetActive(false);
            BattleManager.Instance.MoveToBattle(arrived.transform);
        });
    }

    /// <summary>He becomes what he fights; only against monsters he grows in his own way.</summary>
    public static PropName BattleModel(PropName enemy, PropName player) => enemy is not (PropName.Enemy_3 or PropName.Enemy_4) ? enemy : player switch
    {
        PropName.Player_1 or PropName.Player_2 => PropName.Player_2,
        PropName.Player_3 => PropName.Player_3,
        PropName.Player_4 => PropName.Enemy_5,
        PropName.Player_5 or PropName.Player_6 => PropName.Player_6,
        _ => enemy,
    };

    /// <summary>Back to before the stroke, on a new board.</summary>
    public void BeginAnew()
    {
        isCanDraw = true;
        if (player != null) DestroyNow(player.gameObject);
        player = null;
        playerMoveing = mouseDoweing = false;
        currentSelectDrawBoxs.Clear();
        currentLineRenderer = null;
        lastRayTarget = null;
    }
}
