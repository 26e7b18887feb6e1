using vusk.MiniGameBase;

namespace Sample;

/// <summary>Shows the tower, moves the sliding block and listens for taps.</summary>
public class TowerGame : Component
{
    const float Height = 0.6f, FirstWidth = 2.2f, Reach = 2f;

    static readonly string[] colors = ["yellow", "orange", "red", "pink", "purple", "violet", "blue", "sky", "teal", "green", "lime"];

    /// <summary>Holds the blocks; it sinks as they grow, so that the top stays in view.</summary>
    public Transform pile;
    public Label count;
    public GameObject hint;
    public ParticleSystem sparks, confetti;
    public MusicController music;

    SampleLevel level;
    Action<bool> finished;
    Tower tower;
    Transform block;
    float ways;

    public void Begin(SampleLevel level, Action<bool> finished)
    {
        (this.level, this.finished) = (level, finished);
        tower = new Tower(FirstWidth);
        MakeBlock(FirstWidth).localPosition = Vector3.zero;
        ShowCount();
        Slide();
    }

    float top => (tower.floors + 1) * Height;

    void Slide()
    {
        block = MakeBlock(tower.width);
        ways = tower.floors % 2;
        Move();
    }

    Transform MakeBlock(float width)
    {
        var made = new GameObject("Block", typeof(MeshRenderer));
        made.transform.SetParent(pile, false);
        made.GetComponent<MeshRenderer>().sharedMaterial = new Material("Lit") { color = Palette.Get(colors[pile.childCount % colors.Length]) };
        Shape(made.transform, width);
        return made.transform;
    }

    // A scaled mesh would have stretched edges.
    static void Shape(Transform block, float width) =>
        block.GetComponent<MeshRenderer>().sharedMesh = Shapes.Make(ShapeKind.RoundedBox, new Measures(new Vector3(width, Height, FirstWidth), round: 0.08f));

    public override void Update()
    {
        if (block == null || Clock.deltaTime == 0) return;
        ways += level.speed * Clock.deltaTime;
        Move();
        if (Input.GetMouseButtonDown(0)) Drop();
    }

    void Move() => block.localPosition = new Vector3(-Reach * MathF.Cos(ways * MathF.PI), top, 0);

    void Drop()
    {
        hint.SetActive(false);
        float at = block.localPosition.x, before = tower.width;
        Landing landing = tower.Drop(at);
        Transform dropped = block;
        block = null;
        if (landing == Landing.Missed)
        {
            Fall(dropped, at);
            music.PlayUI("lose");
            Tweens.Later(1.2f, () => finished(false)).TiedTo(gameObject);
            return;
        }

        dropped.localPosition = new Vector3(tower.middle, top - Height, 0);
        if (landing == Landing.Cut)
        {
            Shape(dropped, tower.width);
            float off = before - tower.width, side = MathF.Sign(at - tower.middle);
            Transform piece = MakeBlock(off);
            piece.GetComponent<MeshRenderer>().sharedMaterial = dropped.GetComponent<MeshRenderer>().sharedMaterial;
            piece.localPosition = new Vector3(tower.middle + side * before / 2, top - Height, 0);
            Fall(piece, side);
        }
        else
        {
            sparks.transform.position = dropped.position;
            sparks.Play();
        }
        dropped.PunchScale(new Vector3(0.06f, -0.2f, 0.06f), 0.3f);
        music.PlayUI(landing == Landing.Exact ? "exact" : "drop");
        ShowCount();
        pile.TweenLocalPositionAxis(1, -Height * tower.floors, 0.35f);

        if (tower.floors < level.floors)
        {
            Slide();
            return;
        }
        confetti.Play();
        music.PlayUI("win");
        Tweens.Later(1.6f, () => finished(true)).TiedTo(gameObject);
    }

    void ShowCount()
    {
        count.text = tower.floors + "<size=44> / " + level.floors + "</size>";
        count.transform.PunchScale(Vector3.one * 0.25f, 0.3f);
    }

    static void Fall(Transform piece, float side)
    {
        piece.SetParent(piece.parent.parent, true);
        var body = piece.gameObject.AddComponent<Body>();
        body.velocity = new Vector3(MathF.Sign(side) * 1.2f, 0, 0);
        body.angularVelocity = new Vector3(0, 0, -MathF.Sign(side) * 2.5f);
        Destroy(piece.gameObject, 2);
    }
}
