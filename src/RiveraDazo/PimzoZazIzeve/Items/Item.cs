using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.Items;

/// <summary>What stands in a cell of the board: a block to tap, an obstacle, a bonus.</summary>
public partial class Item : Component
{
    /// <summary>The colour that goes with all, and that of an item without one.</summary>
    public const int AnyColor = 999, NoColor = -1000;

    public SpriteRenderer[] sr = [];
    public ColorComponent[] colorComponent = [];

    public bool canBePooled, explodable = true, fixedPosition;

    /// <summary>Belongs to groups.</summary>
    public bool matchable;
    public bool anyColor, destroyOnBottomRow;

    /// <summary>Damaged when a neighbour of its own colour, or any neighbour, is destroyed.</summary>
    public bool coloredObstacle, nonColoredObstacle;
    public bool destroyObstaclesAround, canFallThrough, fallAfter, fallAnimated, touchable;

    /// <summary>In cells.</summary>
    public Vector2Int size = Vector2Int.one;
    public SoundClip appearSound, activateSound, explosionSound;

    /// <summary>How large its group is, and the bonus that leaves.</summary>
    public int localMatches, bonusNum;
    public bool premadeFromEditor;

    /// <summary>Its slot and its cell. Rows count downwards.</summary>
    public int index;
    public Vector2Int pos;
    public BonusItem bonus;

    /// <summary>The move in which it was last hit; 0 is never.</summary>
    public int latestMoveCounter;

    /// <summary>A plain coloured block.</summary>
    public bool simpleItem;
    public Animator animator;
    public int score = 100;
    public int layerMultiplicator;
    public SortingGroup sortingGroup;
    public GameObject itemsParticles;
    public BoundEvent OnPress = new(), OnDestroyEvent = new();
    public string sortingLayerName = "Default";
    public LayeredBlock layeredBlock;

    /// <summary>Its size while nothing squeezes it.</summary>
    public Vector3 saveScale;
    public bool falling;
    public Vector2 targetPosition;

    /// <summary>When this fall began; 0 while it rests.</summary>
    public float startTimeGlobal;
    public int latestMoveCounterMatch;
    RunningTask moveToCor;

    /// <summary>With the sprite of what was destroyed. (The name is fixed; it hides the engine's callback.)</summary>
    public new event Action<Sprite> OnDestroy;
    public event Action<int> OnSetLayer, OnMatch;

    protected static LevelManager manager => LevelManager.Instance;
    protected static Field board => Field.Instance;

    public int Color
    {
        get => anyColor ? AnyColor : colorComponent.Length == 0 ? NoColor : colorComponent[0].color;
        set
        {
            foreach (ColorComponent part in colorComponent) part.SetColor(value);
        }
    }

    public OverlapItem overlapItem => index >= 0 && index < board.overlapItems.Length ? board.overlapItems[index] : null;

    public override void Awake()
    {
        colorComponent = GetComponentsInChildren<ColorComponent>(inactiveToo: true);
        sr = GetComponentsInChildren<SpriteRenderer>(inactiveToo: true);
        sortingGroup = GetComponentInChildren<SortingGroup>(inactiveToo: true);
        bonus = GetComponent<BonusItem>();
        if (TryGetComponent(out Animator own)) animator = own;
        layeredBlock = GetComponentInChildren<LayeredBlock>(inactiveToo: true);
        saveScale = transform.localScale;
    }

    public override void OnEnable()
    {
        fallAnimated = falling = false;
        touchable = true;
        startTimeGlobal = 0;
        targetPosition = new Vector2(-100, -100);
        if (appearSound != null && manager != null && !manager.isReturning && manager.GameState is GameState.Playing or GameState.PreWinAnimation) SoundBase.Instance.PlayOneShot(appearSound);
    }

    public override void OnDisable() { }

    public void BackupLayer() => sortingLayerName = sortingGroup.sortingLayerName;

    public void RestoreLayer() => (sortingGroup.sortingOrder, sortingGroup.sortingLayerName) = (20 - pos.y, sortingLayerName);

    public void SetLayer(int layer, string layerName)
    {
        (sortingGroup.sortingOrder, sortingGroup.sortingLayerName) = (layerMultiplicator + layer, layerName);
        OnSetLayer?.Invoke(layer + 1);
    }

    public override void OnMouseDown() => ActivateItem();

    /// <summary>A finger touches it.</summary>
    public virtual void ActivateItem()
    {
        if (!touchable && GameManager.Instance.boostTypesGame.Count == 0) return;
        if (manager.GameState is not (GameState.Tutorial or GameState.Playing) || CanvasExtensions.IsPointerOverUIObject()) return;
        OnPress.Invoke();
        manager.ActivateItem(this);
    }

    /// <summary>Finds all blocks of its colour that touch it, and each other.</summary>
    /// <returns>How many they are, itself included.</returns>
    public int CheckMatches()
    {
        List<Item> group = manager.matchedSquares;
        group.Clear();
        group.Add(this);
        CheckMatches(Color);
        localMatches = group.Count;
        bonusNum = manager.bonusMatch.Of(localMatches)?.bonusNum ?? 0;
        latestMoveCounterMatch = manager.moveAfterCounter;
        OnMatch?.Invoke(bonusNum);
        return localMatches;
    }

    public void CheckMatches(int color)
    {
        foreach (Item near in board.GetItemsCross(this))
        {
            if (near == null || !near.matchable || near.falling || manager.matchedSquares.Contains(near)) continue;
            int other = near.Color;
            if (other != color && other != AnyColor) continue;
            manager.matchedSquares.Add(near);
            near.CheckMatches(color);
        }
    }

    /// <summary>Shrinks to nothing and comes back.</summary>
    public void SqueezeAnimation(Action squeeze, Action unsqueeze, float duration)
    {
        transform.TweenScale(Vector3.zero, duration).OnEnd(() =>
        {
            squeeze?.Invoke();
            transform.TweenScale(saveScale, duration).OnEnd(() => unsqueeze?.Invoke());
        });
    }

    public virtual void Rotate(Rotation q) => transform.localRotation = q;

    /// <summary>A cover holds it where it is.</summary>
    public bool IsOverlapFixed() => overlapItem is var cover && cover != null && cover.fixedItem && cover.gameObject.activeSelf;
}
