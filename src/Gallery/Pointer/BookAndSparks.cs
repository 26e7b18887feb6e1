/*
 * Drives a flip book by hand and lets particles chase a star. Start lays out the book in layers,
 * fills in the controller while its object is inactive, and ties the sparks to the star. Update
 * moves the star and turns the page by scaling it about the spine, and reports each finished turn
 * to the controller. The third turn asks it to stop, and its callback sets isClosed, which ends
 * the turning.
 */
using Ostrel.UI;
using ParticleAttractor;

namespace Gallery;

/// <summary>A book that turns its pages until it is told to stop, and sparks that fly to a moving star.</summary>
public sealed class BookAndSparks : Demo
{
    const float TurnTime = 0.8f;

    FlipBookController book;
    Transform page, star;
    /// <summary>
    /// Progress of the current turn, from 0 to 1.
    /// </summary>
    float turned;
    int turns;

    public bool isClosed { get; private set; }

    public override void Start()
    {
        var camera = new GameObject("Camera").AddComponent<Camera>();
        (camera.orthographic, camera.orthographicSize, camera.clearFlags, camera.backgroundColor) = (true, 9.6f, CameraClear.Color, Palette.Get("ink"));
        camera.transform.position = new Vector3(0, 0, -20);

        Board("Cover", "brown", 0, 8.6f, 6, 0.3f);
        Board("Read pages", "cream", -2, 4, 5.5f, 0.2f);
        // Its left edge is the spine.
        page = new GameObject("Page").transform;
        // Smaller z is nearer to the camera: turning page -0.1, page below 0, read pages 0.2,
        // cover 0.3.
        page.position = new Vector3(0, -4, -0.1f);
        var turning = Leaf<SkinnedMeshRenderer>("Turning", page);
        turning.sharedMesh = Shapes.Get(ShapeKind.Quad);
        Transform under = new GameObject("Under").transform;
        under.position = new Vector3(0, -4, 0);
        var below = Leaf<MeshRenderer>("Below", under);
        below.sharedMesh = Shapes.Get(ShapeKind.Quad);

        var holder = new GameObject("Book");
        // Kept inactive so that the controller wakes with its renderers, minLoop and five
        // materials in place.
        holder.SetActive(false);
        book = holder.AddComponent<FlipBookController>();
        (book.mesh, book.di_mesh, book.minLoop) = (turning, below, 1);
        foreach (string hue in new[] { "red", "yellow", "green", "sky", "violet" }) book.page_material.Add(new Material("Unlit") { color = Palette.Get(hue) });
        holder.SetActive(true);

        star = new GameObject("Star", typeof(SpriteRenderer)).transform;
        SpriteAtlas kit = Resources.Load<SpriteAtlas>("gallery/sprites");
        // Without the atlas the star has no sprite and the sparks keep their default look; the
        // rest works as before.
        if (kit != null) star.GetComponent<SpriteRenderer>().sprite = kit.GetSprite("star");
        var sparks = new GameObject("Sparks").AddComponent<ParticleSystem>();
        sparks.transform.SetPose(new Vector3(0, 1, 0), Rotation.Euler(-90, 0, 0));
        (sparks.rate, sparks.lifetime, sparks.size, sparks.inWorld) = (60, new Vector2(1, 1.5f), new Vector2(0.2f, 0.4f), true);
        if (kit != null) sparks.sprite = kit.GetSprite("glow");
        sparks.startColor = Palette.Get("yellow");
        var pull = sparks.gameObject.AddComponent<particleAttractorLinear>();
        (pull.target, pull.speed) = (star, 3);
    }

    static void Board(string name, string color, float x, float width, float height, float depth)
    {
        var board = new GameObject(name).AddComponent<MeshRenderer>();
        board.transform.position = new Vector3(x, -4, depth);
        board.transform.localScale = new Vector3(width, height, 1);
        (board.sharedMesh, board.sharedMaterial) = (Shapes.Get(ShapeKind.Quad), new Material("Unlit") { color = Palette.Get(color) });
    }

    /// <summary>
    /// The leaf is 4 wide and its centre is 2 from the spine, so it spans 0 to 4 and its left edge
    /// stays put when the spine object is scaled.
    /// </summary>
    static T Leaf<T>(string name, Transform spine) where T : Component
    {
        T leaf = new GameObject(name).AddComponent<T>();
        leaf.transform.SetParent(spine, false);
        leaf.transform.localPosition = new Vector3(2, 0, 0);
        leaf.transform.localScale = new Vector3(4, 5.5f, 1);
        return leaf;
    }

    public override void Update()
    {
        // The height swings twice as fast as the side movement, which draws a lying figure of
        // eight around (0, 6).
        star.position = new Vector3(MathF.Cos(Clock.time * 1.5f) * 3, 6 + MathF.Sin(Clock.time * 3), 0);
        if (isClosed) return;
        turned += Clock.deltaTime / TurnTime;
        // The cosine gives width 1 at the start, 0 at half time when the page is edge-on, and -1
        // at the end, mirrored onto the left side.
        page.localScale = new Vector3(MathF.Cos(Maths.Clamp01(turned) * MathF.PI), 1, 1);
        if (turned < 1) return;
        turned = 0;
        // Stop is asked for before this turn is reported, so the controller knows of it when
        // OnFlipLast runs. The equality makes the request once, even if more turns follow.
        if (++turns == 3) book.Stop(() => isClosed = true);
        book.OnFlipLast();
    }
}
