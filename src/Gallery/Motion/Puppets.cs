/*
 * Builds the same figure twice from one description and plays the same clips on both. Build makes
 * the bones and calls a Hang delegate for each picture: Picture makes sprite renderers in the
 * world, OnCanvas makes images on the sheet. The world figure sets the pace: its end event starts
 * the next clip on both, and its key events raise dust and count steps. The sheet must exist
 * before Build, because both delegates take their pictures from it.
 */
namespace Gallery;

/// <summary>
/// One bone figure in the world and one on a canvas, with the same clips: they walk, wave and hop in turn. The steps of the
/// clip raise dust.
/// </summary>
public sealed class Puppets : Demo
{
    static readonly string[] turns = ["walk", "wave", "hop"];

    Sheet sheet;
    Label told;

    public BoneFigure inWorld { get; private set; }
    public BoneFigure onCanvas { get; private set; }
    public int steps { get; private set; }

    public override void Start()
    {
        sheet = new Sheet();
        var camera = FindObject<Camera>();
        camera.orthographic = true;
        camera.transform.position = new Vector3(0, 0, -10);
        Sheet.Text(sheet.canvas, "Bone figures 骨骼动画", 60, "ink", 0, 880, 980, 80).style = FontStyle.Bold;
        Sheet.Text(sheet.canvas, "In the world", 40, "slate", -250, 420, 400, 60);
        Sheet.Text(sheet.canvas, "On a canvas", 40, "slate", 250, 420, 400, 60);
        told = Sheet.Text(sheet.canvas, "", 40, "slate", 0, -420, 980, 60);

        var world = new GameObject("In the world");
        world.transform.position = new Vector3(-1.3f, -0.3f, 0);
        inWorld = Build(world, Picture, 0.0052f);
        onCanvas = Build(Sheet.Place(sheet.canvas, "On a canvas", 250, -58, 10, 10).gameObject, OnCanvas, 1);
        onCanvas.flipX = true;
        onCanvas.color = new Color(0.75f, 0.85f, 1);
        // Listens to the world figure only, so a step that both figures make counts once.
        inWorld.keyed += _ => { steps++; Dust(sheet.Sprite("glow"), world.transform.position + new Vector3(0, -1.1f, 0)); };
        int turn = 0;
        inWorld.completed += clip => told.text = clip + " is over";
        inWorld.ended += _ => Next();
        Next();

        // The counter is captured and runs on; the remainder turns it into walk, wave, hop and
        // walk again.
        void Next()
        {
            string clip = turns[turn++ % turns.Length];
            // Not inside the end of the last one, which still clears up.
            Tweens.Later(0.2f, () =>
            {
                inWorld.Play(clip, 3);
                onCanvas.Play(clip, 3);
            });
        }
    }

    static void Dust(Sprite sprite, Vector3 at)
    {
        var puff = new GameObject("dust").AddComponent<SpriteRenderer>();
        puff.sprite = sprite;
        puff.color = Palette.Get("brown-light");
        puff.transform.position = at;
        puff.transform.localScale = Vector3.one * 0.3f;
        puff.transform.TweenScale(0.9f, 0.4f);
        // Fading and growing both take 0.4 seconds, so the puff is removed when both are done.
        puff.TweenAlpha(0, 0.4f).OnEnd(() => Destroy(puff.gameObject));
    }

    /// <summary>
    /// Size is divided by 100 and the scale multiplied by it, so the result stays in the figure's
    /// units: a body 130 wide is 1.3 * 100 * 0.0052, about 0.68 in the world.
    /// </summary>
    void Picture(Transform bone, string sprite, string color, float x, float y, float width, float height, int order)
    {
        var shown = new GameObject(sprite).AddComponent<SpriteRenderer>();
        shown.transform.SetParent(bone, false);
        shown.transform.localPosition = new Vector3(x, y, 0);
        (shown.sprite, shown.color, shown.sortingOrder) = (sheet.Sprite(sprite), Palette.Get(color), order);
        // A hundred of the figure's units for one of the sprite's, so that round corners stay round.
        shown.transform.localScale = Vector3.one * 100;
        (shown.drawing, shown.size) = (SpriteDrawing.Sliced, new Vector2(width, height) / 100);
    }

    // On a canvas the tree gives the order, so the arms behind come first.
    void OnCanvas(Transform bone, string sprite, string color, float x, float y, float width, float height, int order) =>
        sheet.Picture(bone, sprite, color, x, y, width, height);

    /// <summary>
    /// Place and size are in the figure's units, counted from the bone. The order matters only in
    /// the world.
    /// </summary>
    delegate void Hang(Transform bone, string sprite, string color, float x, float y, float width, float height, int order);

    static BoneFigure Build(GameObject root, Hang hang, float scale)
    {
        Transform Bone(Transform parent, string name, float x, float y)
        {
            // The kind of the parent decides the kind of the bone, so a root on the canvas gives a
            // whole tree of rectangles. Place has already set parent and position there, hence the
            // early return.
            Transform bone = parent is Rectangle ? Sheet.Place(parent, name, x, y, 10, 10) : new GameObject(name).transform;
            if (parent is Rectangle) return bone;
            bone.SetParent(parent, false);
            bone.localPosition = new Vector3(x, y, 0);
            return bone;
        }

        root.transform.localScale = Vector3.one * scale;
        Transform hips = Bone(root.transform, "hips", 0, 0);
        // The calls run from back to front. Order numbers and call order must rise together, since
        // the world goes by the first and the canvas by the second.
        Limb("arm back", 0, 190, 0, "brown-light", 44, 150);
        Limb("leg back", 25, 0, 1, "blue-dark", 56, 190);
        hang(hips, "panel", "orange", 0, 95, 130, 230, 2);
        Limb("leg", -25, 0, 3, "blue", 56, 190);
        Transform head = Bone(hips, "head", 0, 230);
        hang(head, "circle", "brown-light", 0, 80, 190, 190, 4);
        hang(head, "circle", "ink", 45, 90, 20, 26, 5);
        hang(head, "circle", "ink", 85, 90, 16, 26, 5);
        hang(head, "panel-small", "brown", -10, 155, 150, 50, 6);
        Limb("arm", 0, 190, 7, "brown-light", 44, 150);

        // Puts the joint in the middle of the pill's upper round end: a leg 56 wide and 190 long
        // has its middle at -67, so it reaches 28 above the joint.
        void Limb(string name, float x, float y, int order, string color, float width, float length) =>
            hang(Bone(hips, name, x, y), "pill", color, 0, -length / 2 + width / 2, width, length, order);

        // Sits on the root, so the clips' paths begin at "hips" and must spell the bones' names as
        // they are given above.
        var figure = root.AddComponent<BoneFigure>();
        foreach (Clip clip in Clips()) figure.player.AddClip(clip);
        return figure;
    }

    static Clip[] Clips()
    {
        var walk = new Clip { name = "walk", length = 0.8f };
        Swing(walk, "hips/leg", 30);
        Swing(walk, "hips/leg back", -30);
        Swing(walk, "hips/arm", -35);
        Swing(walk, "hips/arm back", 35);
        // Both steps fall on the keys where the legs are farthest apart.
        walk.AddEvent(new ClipEvent { time = 0.2f, method = "Step" });
        walk.AddEvent(new ClipEvent { time = 0.6f, method = "Step" });

        var wave = new Clip { name = "wave", length = 0.8f };
        wave.tracks.Add(GongStriker.Track("hips/arm", "turn.z", (0, 150), (0.2f, 175), (0.4f, 150), (0.6f, 175), (0.8f, 150)));
        wave.tracks.Add(GongStriker.Track("hips/head", "turn.z", (0, 0), (0.4f, -8), (0.8f, 0)));

        var hop = new Clip { name = "hop", length = 0.8f };
        hop.tracks.Add(GongStriker.Track("hips", "at.y", (0, 0), (0.4f, 120), (0.8f, 0)));
        hop.tracks.Add(GongStriker.Track("hips/arm", "turn.z", (0, 0), (0.4f, 110), (0.8f, 0)));
        hop.tracks.Add(GongStriker.Track("hips/arm back", "turn.z", (0, 0), (0.4f, -110), (0.8f, 0)));
        // Sounds at the last key, when the hips are back at 0.
        hop.AddEvent(new ClipEvent { time = 0.8f, method = "Step" });
        return [walk, wave, hop];

        // Swings to one side, to the other and back to 0, so repeats join smoothly. Opposite signs
        // make arm and leg of a side move against each other.
        static void Swing(Clip clip, string bone, float degrees) => clip.tracks.Add(GongStriker.Track(bone, "turn.z", (0, 0), (0.2f, degrees), (0.6f, -degrees), (0.8f, 0)));
    }
}
