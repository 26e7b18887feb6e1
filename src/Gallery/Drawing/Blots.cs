/*
 * Start places three things and a repeating call to Throw, which hangs one decal on the next thing
 * each time until 45 are made. The decals become children of the things, so the turning in Update
 * carries them along without further code. The counter thrown decides thing, distance, angle and
 * colour, which makes the pattern the same on every run.
 */
namespace Gallery;

/// <summary>Blots of paint fall on turning things, go round with them, and end at their edges.</summary>
public sealed class Blots : Demo
{
    static readonly string[] colors = ["red", "yellow", "teal", "violet"];

    readonly Transform[] things = new Transform[3];
    Texture paint;
    int thrown;

    public override void Start()
    {
        Stage.Light(new Vector3(0, 9, -10), new Vector3(0, 0, 0.5f));
        paint = Blot();
        Stage.Box("table", "cream", new Vector3(0, -1.5f, 0), new Vector3(20, 1, 30));
        things[0] = Stage.Box("box", "orange-light", new Vector3(0, 0, 4.2f), new Vector3(3, 2, 3)).transform;
        things[1] = Stage.Ball("ball", "sky-light", new Vector3(0, 0, 0), 3).transform;
        var gear = new GameObject("gear").AddComponent<MeshRenderer>();
        (gear.sharedMesh, gear.sharedMaterial) = (Shapes.Get(ShapeKind.Gear), new Material("Lit") { color = Palette.Get("green-light") });
        (gear.transform.position, gear.transform.eulerAngles, gear.transform.localScale) = (new Vector3(0, -0.6f, -4), new Vector3(90, 0, 0), Vector3.one * 4);
        things[2] = gear.transform;
        CallLater(nameof(Throw), 0.1f, every: 0.1f);
    }

    public override void Update()
    {
        // The turn is about the world's upright axis because the gear is tipped by 90 degrees and
        // its own y axis lies flat.
        foreach (Transform thing in things) thing.Rotate(0, 30 * Clock.deltaTime, 0, inWorld: true);
    }

    void Throw()
    {
        Transform on = things[thrown % 3];
        // Distance and colour both follow thrown % 4, so they go together: red at 0.7, yellow at
        // 0.9, teal at 1.1, violet at 1.3. Throw 5 is a yellow blot on the gear.
        float far = 0.7f + thrown % 4 * 0.2f;
        var blot = new GameObject("blot").AddComponent<Decal>();
        blot.transform.position = on.position + new Vector3(MathF.Cos(thrown * 2.4f) * far, 0.7f, MathF.Sin(thrown * 2.4f) * far);
        blot.transform.eulerAngles = new Vector3(90, thrown * 70, 0);
        blot.size = new Vector3(1.3f, 1.3f, 1.8f);
        // Parented after the pose is set in world space, so the thing's present turn and scale do
        // not distort the offset.
        blot.transform.SetParent(on);
        blot.GetComponent<MeshRenderer>().sharedMaterial = new Material("Decal") { color = Palette.Get(colors[thrown % 4]), mainTexture = paint };
        blot.Build();
        // Counts first, then compares, so the 45th call is the last and each thing ends with 15
        // blots.
        if (++thrown == 45) CancelCalls(nameof(Throw));
    }

    /// <summary>A splash: a round body with arms of different length.</summary>
    static Picture Blot()
    {
        const int Size = 128;
        var picture = new Picture(Size, Size) { name = "blot" };
        for (int y = 0; y < Size; y++)
            for (int x = 0; x < Size; x++)
            {
                Vector2 way = new Vector2(x + 0.5f, y + 0.5f) / Size - new Vector2(0.5f, 0.5f);
                // Whole-number multiples of the angle let the outline close without a step where
                // Atan2 jumps. The radius stays between 0.17 and 0.47, so no arm reaches the
                // picture's border at 0.5.
                float turn = MathF.Atan2(way.y, way.x), edge = 0.32f + 0.07f * MathF.Sin(turn * 7) + 0.05f * MathF.Sin(turn * 4 + 1) + 0.03f * MathF.Sin(turn * 11);
                // The alpha rises from 0 at the edge to 1 two pixels inside it, since 2 / 128 * 64
                // = 1.
                picture.SetPixel(x, y, new Color(1, 1, 1, Maths.Clamp01((edge - way.magnitude) * Size / 2)));
            }
        picture.Apply();
        return picture;
    }
}
