namespace DadorevUvurazEnter;

/// <summary>A bubble. It hangs in the field, waits to be shot, flies, or falls; one that has settled is disabled.</summary>
public partial class Ball : Component
{
    /// <summary>A bubble was shot.</summary>
    public static event Action OnThrew;

    /// <summary>A bubble has popped; its colour.</summary>
    public static event Action<ItemColor> OnDestroyed;

    internal static void ForgetListeners() => (OnThrew, OnDestroyed) = (null, null);

    /// <summary>What it looks like; nudged and squeezed while the bubble itself stays in its place.</summary>
    public SpriteRenderer picture;

    [NonSerialized] public ItemKind ItemKind;
    [NonSerialized] public Square square;

    /// <summary>It keeps its place when it comes into another cell.</summary>
    public bool NotSorting;
    public bool isTarget;
    public Powerups powerUp;

    /// <summary>Its decorations.</summary>
    public List<GameObject> prefabList = new();

    /// <summary>A bubble of all colours.</summary>
    public bool colorBoost;
    public GameObject boostSprite;

    static mainscript main => mainscript.Instance;
    static GameState status { get => GameEvent.Instance.GameStatus; set => GameEvent.Instance.GameStatus = value; }
    static SoundBase sounds => SoundBase.Instance;

    BoxCollider2D box => GetComponent<BoxCollider2D>();
    CircleCollider2D circle => GetComponent<CircleCollider2D>();

    /// <summary>A group of one colour may hold it.</summary>
    internal bool isMatched => ItemKind.itemType is ItemTypes.Simple or ItemTypes.Cub;

    /// <summary>The bubbles of the field near a point.</summary>
    /// <param name="toMiddle">Counted to their middles, else to their edges.</param>
    internal static List<Ball> Within(Vector3 point, float distance, bool toMiddle = false)
    {
        var found = new List<Ball>();
        foreach (Collider2D collider in Physics2D.Overlap(Probe2D.Circle(point, distance), Layers.Mask(Layers.Bubbles)))
            if (collider.GetComponent<Ball>().Exists(out Ball ball) && !found.Contains(ball) && (!toMiddle || Vector2.Distance(point, ball.transform.position) <= distance)) found.Add(ball);
        return found;
    }

    /// <param name="newball">Made to be shot; else it hangs in the field already.</param>
    public void SetUp(bool newball, int row, ItemKind kind)
    {
        newBall = newball;
        isTarget = kind.itemType == ItemTypes.Cub || LevelData.GetTarget() == TargetType.Top && row == 0 && !newball;
        if (newball)
        {
            gameObject.layer = Layers.Free;
            AddBody();
            return;
        }
        gameObject.layer = Layers.Bubbles;
        enabled = false;
        SetUpCollider();
    }

    void AddBody()
    {
        rb = gameObject.AddComponent<Body2D>();
        (rb.gravityScale, rb.freeze) = (0, Freeze.RotationZ);
    }

    /// <summary>In the field it can be met as a box; before that nothing meets it.</summary>
    public void SetUpCollider()
    {
        circle.enabled = false;
        (box.offset, box.size, box.enabled) = (Vector2.zero, new Vector2(0.6f, 0.6f), gameObject.layer == Layers.Bubbles || findMesh || stopedBall);
    }

    /// <summary>Shows the kind's picture and its decoration.</summary>
    public void SetKind(ItemKind kind)
    {
        ItemKind = kind;
        ClearDecorations();
        picture.sprite = kind.sprite;
        picture.enabled = true;
        if (kind.prefab == null) return;
        GameObject decoration = Copy(kind.prefab, picture.transform);
        decoration.transform.localPosition = Vector3.zero;
        prefabList.Add(decoration);
        if (kind.applyingPrefab == ApplyingPrefabTypes.Replace) picture.enabled = false;
        SortDecorations();
    }

    public void ClearDecorations()
    {
        foreach (GameObject decoration in prefabList)
            if (decoration != null) Destroy(decoration);
        prefabList.Clear();
    }

    public void SortDecorations()
    {
        foreach (GameObject decoration in prefabList)
        {
            if (decoration == null) continue;
            int order = picture.sortingOrder + (ItemKind.applyingPrefab == ApplyingPrefabTypes.Behind ? -1 : 1);
            foreach (SpriteRenderer sprite in decoration.GetComponentsInChildren<SpriteRenderer>(true)) sprite.sortingOrder = order;
        }
    }

    public void SetBoost(BoostType type)
    {
        tag = "Ball";
        if (type != BoostType.ColorBallBoost) return;
        DadorevUvurazEnter.Instance.LoadRes("riveradazo/dadorevuvuraz/prefabs/rainbow.prefab", asset =>
        {
            if (asset is not GameObject template || this == null) return;
            GameObject rainbow = Copy(template, picture.transform);
            (rainbow.transform.localPosition, rainbow.transform.localScale) = (new Vector3(0, 0, -1), Vector3.one);
            prefabList.Add(rainbow);
            if (boostSprite != null) boostSprite.SetActive(true);
            colorBoost = true;
        });
    }
}
