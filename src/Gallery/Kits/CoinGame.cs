namespace Gallery;

/// <summary>
/// A cart catches coins; it follows a finger, else it drives by itself. After five the game is closed and opened again. The same
/// game stands on each of the kits that games are built on.
/// </summary>
public abstract class CoinGame : Demo
{
    protected const float DropSeconds = 0.9f;
    const int Goal = 5;
    const float Top = 8, Rim = -5.6f, FallSpeed = 7, CartSpeed = 9, HalfCart = 1.5f;

    readonly List<Transform> falling = new();
    readonly SpriteRenderer[] counters = new SpriteRenderer[Goal];
    SpriteAtlas sprites;
    Transform cart;
    int dropped, caught;

    /// <summary>How often the game was opened.</summary>
    public int round { get; private set; }

    /// <summary>A coin, switched off, for the game's pool.</summary>
    protected GameObject template { get; private set; }

    protected abstract void Open();
    protected abstract void Close();

    /// <summary>The last coin is caught; the game stays open for a moment.</summary>
    protected virtual void Win() { }

    public override void Start()
    {
        sprites = Resources.Load<SpriteAtlas>("gallery/sprites");
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        (camera.orthographic, camera.orthographicSize) = (true, 9.6f);
        (camera.clearFlags, camera.backgroundColor) = (CameraClear.Color, Palette.Get("sky-light"));
        camera.transform.position = new Vector3(0, 0, -10);

        Draw("ground", "panel-small", "green", 0, -8.4f, 14, 3.2f, 0);
        cart = new GameObject("cart").transform;
        cart.position = new Vector3(0, Rim, 0);
        foreach (int side in new[] { -1, 1 }) Draw("wheel", "circle", "ink", side, -1.4f, 0.8f, 0.8f, 4).transform.SetParent(cart, false);
        SpriteRenderer box = Draw("box", "panel-small", "brown", 0, -0.65f, 1, 1, 3);
        (box.drawing, box.size, box.transform.localScale) = (SpriteDrawing.Sliced, new Vector2(2 * HalfCart, 1.3f), Vector3.one);
        box.transform.SetParent(cart, false);
        for (int i = 0; i < Goal; i++) counters[i] = Draw("counter", "coin", "white", (i - Goal / 2) * 1.4f, 8.4f, 1.1f, 1.1f, 5);

        template = Draw("coin", "coin", "white", 0, 0, 1.2f, 1.2f, 2).gameObject;
        template.SetActive(false);
        Begin();
    }

    SpriteRenderer Draw(string name, string sprite, string color, float x, float y, float width, float height, int order)
    {
        var shown = new GameObject(name).AddComponent<SpriteRenderer>();
        (shown.sprite, shown.color, shown.sortingOrder) = (sprites.GetSprite(sprite), Palette.Get(color), order);
        shown.transform.localPosition = new Vector3(x, y, 0);
        shown.transform.localScale = new Vector3(width / shown.sprite.size.x, height / shown.sprite.size.y, 1);
        return shown;
    }

    void Begin()
    {
        round++;
        caught = 0;
        Count();
        Open();
    }

    void End()
    {
        falling.Clear();
        Close();
        Begin();
    }

    void Count()
    {
        for (int i = 0; i < Goal; i++) counters[i].color = i < caught ? Color.white : new Color(0, 0, 0, 0.2f);
    }

    /// <summary>Lets a coin go that the pool has lent.</summary>
    protected void Drop(GameObject coin)
    {
        coin.transform.position = new Vector3(3.5f * MathF.Sin(dropped++ * 2), Top, 0);
        falling.Add(coin.transform);
    }

    /// <returns>Whether the coin is down, and belongs back into the pool.</returns>
    protected bool Fall(Transform coin)
    {
        coin.position += Vector3.down * (FallSpeed * Clock.deltaTime);
        if (coin.position.y > Rim - 0.6f) return false;
        falling.Remove(coin);
        if (caught < Goal && MathF.Abs(coin.position.x - cart.position.x) < HalfCart)
        {
            caught++;
            Count();
            cart.PunchScale(new Vector3(0.1f, -0.1f, 0), 0.3f);
            if (caught == Goal)
            {
                Win();
                CallLater(nameof(End), 2);
            }
        }
        return true;
    }

    public override void Update()
    {
        float wanted = Input.GetMouseButton(0) ? Camera.main.ScreenToWorldPoint(Input.mousePosition).x : falling.Count > 0 ? falling[0].position.x : 0;
        cart.position = new Vector3(Maths.MoveTowards(cart.position.x, wanted, CartSpeed * Clock.deltaTime), Rim, 0);
    }
}
