/*
 * Builds a still page of the art kit, seen by two cameras that share the screen. The upper 64
 * percent look straight at the rows, where Place gives colours, shapes and sprites their cells;
 * the lower 36 percent look down on the village with confetti above it. Start makes everything
 * once, and nothing here runs per frame; the shapes get a Swinging component of their own.
 */
namespace Gallery;

/// <summary>Everything the art kit has: above its colours, shapes and sprites in rows, below its templates on an island.</summary>
public sealed class ArtGallery : Demo
{
    /// <summary>The rows stand far away from the island, one unit for 100 pixels of the screen.</summary>
    static readonly Vector3 rows = new(0, 500, 0);

    public override void Start()
    {
        // The kit is judged with everything on, also where a processor does the drawing.
        Quality.level = 2;
        // The size is half the visible height: 12.288 units, or 1228.8 pixels, which is 64 percent
        // of 1920. Place counts down from the same 6.144, so both must change together.
        Look(new Rect(0, 0.36f, 1, 0.64f), rows + new Vector3(0, 0, -20), default).orthographicSize = 6.144f;
        // Look makes flat cameras; this one is switched to perspective right after.
        Camera island = Look(new Rect(0, 0, 1, 0.36f), new Vector3(0, 12.2f, -21), new Vector3(31, 0, 0));
        island.orthographic = false;
        island.fieldOfView = 28;
        Copy(Resources.Load<GameObject>("gallery/village"));

        ShowColors();
        ShowShapes();
        ShowSprites();
        Confetti();
    }

    static Camera Look(Rect part, Vector3 from, Vector3 turn)
    {
        var camera = new GameObject("Camera").AddComponent<Camera>();
        camera.rect = part;
        camera.orthographic = true;
        camera.transform.SetPose(from, Rotation.Euler(turn));
        return camera;
    }

    /// <summary>A place in a grid that fills the width of the screen; the height counts down from the upper edge.</summary>
    static Vector3 Place(int i, int columns, float top, float step)
    {
        // With 12 columns a cell is 0.85 wide. For i = 13, top 0.3 and step 0.72 that is column 1,
        // row 1: x = 1.5 * 0.85 - 5.1 = -3.825 and y = 6.144 - 0.3 - 1.08 = 4.764, before rows is
        // added.
        float width = 10.2f / columns;
        return rows + new Vector3((i % columns + 0.5f) * width - 5.1f, 6.144f - top - (i / columns + 0.5f) * step, 0);
    }

    static void ShowColors()
    {
        string[] names = [.. Palette.hues.Select(h => h + "-light"), .. Palette.hues, .. Palette.hues.Select(h => h + "-dark"), .. Palette.neutrals];
        for (int i = 0; i < names.Length; i++) Body(names[i], ShapeKind.RoundedBox, names[i], Place(i, 12, 0.3f, 0.72f), 0.58f, Vector3.zero);
    }

    static void ShowShapes()
    {
        ShapeKind[] kinds = Enum.GetValues<ShapeKind>();
        for (int i = 0; i < kinds.Length; i++)
        {
            Vector3 size = Measures.Of(kinds[i]).size;
            float largest = MathF.Max(size.x, MathF.Max(size.y, size.z));
            // Steps of 5 round 11 visit all eleven hues before one returns: 0, 5, 10, 4, 9 and so
            // on. Palette.hues must therefore hold at least 11. Dividing by the largest side makes
            // that side 1 unit long, which fits the cell of 1.275 by 1.36.
            Body(kinds[i].ToString(), kinds[i], Palette.hues[i * 5 % 11], Place(i, 8, 3.3f, 1.36f), 1 / largest, new Vector3(-18, 0, 0)).AddComponent<Swinging>();
        }
    }

    static GameObject Body(string name, ShapeKind kind, string color, Vector3 at, float scale, Vector3 turn)
    {
        var body = new GameObject(name);
        body.transform.SetPose(at, Rotation.Euler(turn));
        body.transform.localScale = Vector3.one * scale;
        var shown = body.AddComponent<MeshRenderer>();
        shown.sharedMesh = Shapes.Get(kind);
        // A material for each body, so that a change of one colour leaves the others alone.
        shown.sharedMaterial = new Material("Lit") { name = color, color = Palette.Get(color) };
        return body;
    }

    static void ShowSprites()
    {
        var atlas = Resources.Load<SpriteAtlas>("gallery/sprites");
        // The array gets its full length first, as GetSprites fills what it is given.
        var sprites = new Sprite[atlas.spriteCount];
        atlas.GetSprites(sprites);
        // The panel behind the sprites. Its upper edge is at -3.62 + 2.25 = -1.37, a little above
        // the grid's at 6.144 - 7.63 = -1.486, and its height holds four rows of ten. Whoever
        // moves one must move the other.
        SpriteRenderer back = Picture(atlas.GetSprite("panel-large"), rows + new Vector3(0, -3.62f, 1));
        back.color = Palette.Get("blue");
        back.drawing = SpriteDrawing.Sliced;
        back.size = new Vector2(10.3f, 4.5f);
        back.sortingOrder = -1;
        for (int i = 0; i < sprites.Length; i++)
        {
            // Sprites without borders are scaled on each axis by itself to 0.8 by 0.8, whatever
            // their shape.
            SpriteRenderer shown = Picture(sprites[i], Place(i, 10, 7.63f, 1.07f));
            // Those with borders are there to be drawn larger.
            if (sprites[i].border != Vector4.zero)
            {
                // Scaled by 0.33 this takes about 0.86 by 0.63, still within a cell of 1.02 by
                // 1.07.
                shown.drawing = SpriteDrawing.Sliced;
                shown.size = new Vector2(2.6f, 1.9f);
                shown.transform.localScale = Vector3.one * 0.33f;
            }
            else shown.transform.localScale = new Vector3(0.8f / sprites[i].size.x, 0.8f / sprites[i].size.y, 1);
        }
    }

    static SpriteRenderer Picture(Sprite sprite, Vector3 at)
    {
        var shown = new GameObject(sprite.name).AddComponent<SpriteRenderer>();
        shown.sprite = sprite;
        shown.transform.position = at;
        return shown;
    }

    /// <summary>Above the island.</summary>
    static void Confetti()
    {
        var holder = new GameObject("Confetti");
        // The quarter turn lays the box level, so its 12 by 7 spreads over the island.
        holder.transform.SetPose(new Vector3(0, 5, 0), Rotation.Euler(90, 0, 0));
        var confetti = holder.AddComponent<ParticleSystem>();
        confetti.shape = EmitterShape.Box;
        confetti.box = new Vector3(12, 7, 0);
        confetti.rate = 25;
        confetti.lifetime = new Vector2(3, 4);
        confetti.speed = new Vector2(0.8f, 1.6f);
        confetti.size = new Vector2(0.1f, 0.18f);
        confetti.spin = new Vector2(90, 300);
        confetti.colors = Palette.hues.Take(11).Select(Palette.Get).ToList();
        confetti.look = ParticleLook.Mesh;
        confetti.mesh = Shapes.Get(ShapeKind.Star);
        confetti.sharedMaterial = new Material("Lit");
    }
}
