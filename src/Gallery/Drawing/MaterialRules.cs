/*
 * Start builds three boxes from one material and colours them in three ways, then adds a board and
 * two sprites that test the drawing order. The painter camera draws into a texture which the board
 * wears, and it does so when Update calls Render. The same colours should therefore show in both
 * views, whichever camera draws.
 */
namespace Gallery;

/// <summary>
/// Three boxes share one material: the first changes its own copy, the second has a block, the third keeps what is shared.
/// Below, a disabled camera shows the same on a board. A sprite on the layer "Hud" covers one of a higher order on "Default".
/// </summary>
public sealed class MaterialRules : Demo
{
    const int BoardLayer = 9;

    public MeshRenderer[] boxes { get; private set; }

    /// <summary>Draws the board's picture when asked.</summary>
    public Camera painter { get; private set; }
    public MeshRenderer board { get; private set; }

    public override void Start()
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        camera.transform.position = new Vector3(0, 1, -11);
        camera.transform.LookAt(new Vector3(0, -1.3f, 0));

        Mesh box = Shapes.Get(ShapeKind.RoundedBox);
        var shared = new Material("Lit") { color = new Color(0.95f, 0.8f, 0.35f) };
        boxes = new MeshRenderer[3];
        for (int i = 0; i < 3; i++)
        {
            boxes[i] = new GameObject("box " + (i + 1)).AddComponent<MeshRenderer>();
            boxes[i].sharedMesh = box;
            boxes[i].sharedMaterial = shared;
            boxes[i].transform.position = new Vector3(i * 1.8f - 1.8f, 0.6f, 0);
            boxes[i].transform.eulerAngles = new Vector3(0, 25, 0);
        }
        // Reading material gives this renderer its own copy, so the red stays off the other two.
        // It must follow the assignment of the shared one.
        boxes[0].material.color = new Color(0.9f, 0.3f, 0.3f);
        var block = new MaterialBlock();
        block.SetColor("_Color", new Color(0.3f, 0.5f, 0.9f));
        // The block overrides the colour for this renderer and leaves the shared material as it
        // is.
        boxes[1].SetBlock(block);
        // The materials have a colour of their own, which goes before a global one, so no box
        // should turn green.
        Shader.global.SetColor("_Color", Color.green);
        ShowBoard();
        // This sprite has the higher order and is nearer to the camera (z -2 against 1), so
        // nothing but the layer can put the other one on top.
        ShowSprite("behind", "Default", 99, new Color(0.45f, 0.75f, 0.6f), new Vector3(-0.3f, -1.3f, -2));
        ShowSprite("before", "Hud", -5, new Color(0.95f, 0.6f, 0.5f), new Vector3(0.3f, -1.6f, 1));
    }

    public override void Update() => painter.Render();

    void ShowBoard()
    {
        painter = new GameObject("painter").AddComponent<Camera>();
        // Disabled so that it does not draw by itself; Update asks for its picture.
        painter.enabled = false;
        painter.transform.position = new Vector3(0, 2, -7);
        painter.transform.LookAt(new Vector3(0, 0.6f, 0));
        painter.fieldOfView = 35;
        // Twice as wide as high, like the board's 4 by 2, so the picture is not stretched.
        painter.targetTexture = new RenderTarget(512, 256);

        board = new GameObject("board") { layer = BoardLayer }.AddComponent<MeshRenderer>();
        // All layers but the board's, or the board would be drawn into the very texture it shows.
        painter.cullingMask = ~(1 << BoardLayer);
        board.sharedMesh = Shapes.Get(ShapeKind.Quad);
        board.sharedMaterial = new Material("Unlit") { mainTexture = painter.targetTexture };
        board.transform.position = new Vector3(0, -3.8f, 0);
        board.transform.localScale = new Vector3(4, 2, 1);
    }

    static void ShowSprite(string name, string layer, int order, Color color, Vector3 at)
    {
        var sprite = new GameObject(name).AddComponent<SpriteRenderer>();
        // One white pixel at one pixel per unit gives a square of one unit, which the colour then
        // tints.
        sprite.sprite = new Sprite(Picture.white, new Rect(0, 0, 1, 1), Vector2.one / 2, 1);
        sprite.color = color;
        sprite.sortingLayerName = layer;
        sprite.sortingOrder = order;
        sprite.transform.position = at;
    }
}
