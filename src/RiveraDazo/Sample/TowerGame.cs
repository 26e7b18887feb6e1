using vusk.MiniGameBase;

namespace Sample;

/// <summary>Shows the tower, moves the sliding block and listens for taps.</summary>
public class TowerGame : Component
{
    const float Height = 0.6f, Depth = 2.2f, Reach = 2f;

    /// <summary>Floors that stand before the tower begins to sink, so that its top stays in view, and metres of it that are in view.</summary>
    const int Still = 4;
    const float InView = 5.3f;

    /// <summary>Floors up to the evening.</summary>
    const float High = 20;

    /// <summary>Of its first way a new block goes so much before it can be dropped: the second tap of a double one is none.</summary>
    const float Rest = 0.25f;

    static readonly string[] colors = ["yellow", "orange", "red", "pink", "purple", "violet", "blue", "sky", "teal", "green", "lime"];

    /// <summary>The island with all blocks.</summary>
    public Transform pile;
    public Camera view;
    public Label count, praise;
    public GameObject hint;

    /// <summary>Arrows that show for a moment that the block has grown.</summary>
    public Transform wider;
    public ParticleSystem sparks, confetti;
    public MusicController music;

    SampleLevel level;
    Tower tower;

    /// <summary>Slides; none while nothing can be dropped.</summary>
    Transform block;
    float ways, start, swum;

    static SampleEnter game => SampleEnter.Instance;

    float top => (tower.floors + 1) * Height;

    public void Begin(SampleLevel level)
    {
        this.level = level;
        tower = new Tower(level.width);
        Copy(level.island, pile);
        view.backgroundColor = level.sky;
        hint.SetActive(game.levelId == 1);
        MakeBlock(level.width, 0);
        ShowCount();
        Slide();
    }

    void Slide()
    {
        block = MakeBlock(tower.width, top);
        ways = start = tower.floors % 2;
        Move();
    }

    Transform MakeBlock(float width, float height, float middle = 0)
    {
        var made = new GameObject("Block", typeof(MeshRenderer), typeof(BoxCollider));
        made.transform.SetParent(pile, false);
        made.transform.localPosition = new Vector3(middle, height, 0);
        made.GetComponent<MeshRenderer>().sharedMaterial = new Material("Lit") { color = Palette.Get(colors[(int)MathF.Round(height / Height) % colors.Length]) };
        Shape(made.transform, width);
        return made.transform;
    }

    // A scaled mesh would have stretched edges.
    static void Shape(Transform block, float width)
    {
        var size = new Vector3(width, Height, Depth);
        block.GetComponent<MeshRenderer>().sharedMesh = Shapes.Make(ShapeKind.RoundedBox, new Measures(size, round: 0.08f));
        block.GetComponent<BoxCollider>().size = size;
    }

    public override void Update()
    {
        if (block == null || Clock.deltaTime == 0) return;
        ways += level.speed * (1 + level.rise * tower.floors) * level.beat[tower.floors % level.beat.Length] * Clock.deltaTime;
        swum += Clock.deltaTime;
        pile.localPosition = new Vector3(level.drift * MathF.Sin(swum), pile.localPosition.y, 0);
        Move();
        // A touch on a button is none on the tower.
        if (ways > start + Rest && Input.GetMouseButtonDown(0) && !EventSystem.current.IsPointerOver()) Drop();
    }

    void Move() => block.localPosition = new Vector3(-Reach * MathF.Cos(ways * MathF.PI) - pile.localPosition.x, top, 0);

    void Drop()
    {
        hint.SetActive(false);
        if (tower.floors == 0) game.started = Clock.time;
        float at = block.localPosition.x, before = tower.width;
        Landing landing = tower.Drop(at);
        Transform dropped = block;
        block = null;
        if (landing == Landing.Missed)
        {
            Fall(dropped, at - tower.middle);
            praise.text = "";
            music.PlayUI("lose");
            game.End(false, 1.5f);
            return;
        }

        dropped.localPosition = new Vector3(tower.middle, top - Height, 0);
        Shape(dropped, tower.width);
        if (landing == Landing.Cut)
        {
            float side = MathF.Sign(at - tower.middle);
            Transform piece = MakeBlock(before - tower.width, top - Height, tower.middle + side * before / 2);
            piece.GetComponent<MeshRenderer>().sharedMaterial = dropped.GetComponent<MeshRenderer>().sharedMaterial;
            Fall(piece, side);
        }
        else
        {
            sparks.transform.position = dropped.position;
            // Play() would do nothing while the last stars still fly.
            sparks.Emit(20 + 10 * tower.streak);
        }
        if (tower.width > before)
        {
            // It grows as one looks on.
            Tweens.To(() => before, width => Shape(dropped, width), tower.width, 0.25f).TiedTo(dropped.gameObject);
            wider.localPosition = dropped.localPosition;
            wider.TweenScale(1, 0.25f).From(Vector3.zero).Loop(2, backAndForth: true);
        }
        dropped.PunchScale(new Vector3(0.06f, -0.2f, 0.06f), 0.3f);
        music.PlayUI(landing == Landing.Exact ? "exact" : "drop");
        ShowCount();

        if (tower.floors < level.floors)
        {
            pile.TweenLocalPositionAxis(1, -Height * Math.Max(0, tower.floors - Still), 0.35f);
            Slide();
        }
        else Win();
    }

    void Win()
    {
        // All of the tower is to be seen.
        pile.TweenLocalPositionAxis(1, 0, 0.8f);
        pile.TweenScale(Math.Min(1, InView / top), 0.8f);
        Tweens.Later(1, () => praise.text = "").TiedTo(praise.gameObject);
        confetti.Play();
        music.PlayUI("win");
        game.End(true, 2);
    }

    void ShowCount()
    {
        (game.reached, game.goal) = (tower.floors, level.floors);
        count.text = tower.floors + "<size=44> / " + level.floors + "</size>";
        count.transform.PunchScale(Vector3.one * 0.25f, 0.3f);
        praise.text = tower.streak == 0 ? "" : game.exact + (tower.streak > 1 ? " ×" + tower.streak : "");
        praise.transform.PunchScale(Vector3.one * 0.4f, 0.4f);
        view.TweenColor(Color.Lerp(level.sky, Palette.Get("violet-light"), tower.floors / High), 0.35f);
    }

    static void Fall(Transform piece, float side)
    {
        var body = piece.gameObject.AddComponent<Body>();
        body.velocity = new Vector3(MathF.Sign(side) * 1.2f, 0, 0);
        body.angularVelocity = new Vector3(0, 0, -MathF.Sign(side) * 2.5f);
        piece.TweenScale(0, 0.3f).Delay(2).OnEnd(() => Destroy(piece.gameObject));
    }
}
