/*
 * Builds two rope spaces, one pulling towards the board, and plays a fixed sequence on the first
 * rope. Start makes four ropes on the board and two that carry the weight. Rope adds one entry to
 * ropes and one to plugs per call, so both lists share their indices. Play drags plugs[0] by
 * tweens, then frees that end and sets isReeled, after which Update shortens the rope.
 */
namespace Gallery;

/// <summary>
/// Four ropes lie on a board. The plug of the first is carried over the others and back; then it is let go, and its nut reels
/// the rope in. Below, a weight hangs on two ropes.
/// </summary>
public sealed class RopeBoard : Demo
{
    /// <summary>
    /// The board's face is at depth 0.1 and the camera looks from negative z, so a plug carried at
    /// -0.7 clears the ropes lying at 0.
    /// </summary>
    const float Low = 1.5f, High = 6, Lifted = -0.7f;

    public readonly List<RopeBody> ropes = new();
    public readonly List<Transform> plugs = new();
    public Body weight { get; private set; }
    bool isReeled;

    public override void Start()
    {
        Stage.Light(new Vector3(0, 2.5f, -17), new Vector3(0, 1, 0));
        Stage.Box("board", "cream", new Vector3(0, 3.75f, 0.6f), new Vector3(8, 6, 1));
        // On the board things fall towards it.
        var board = new GameObject("ropes on the board").AddComponent<RopeSpace>();
        board.gravity = Vector3.forward * 10;
        string[] colors = ["red", "yellow", "green", "sky"];
        for (int i = 0; i < 4; i++) Rope(board, colors[i], new Vector3(i * 1.8f - 2.7f, High, 0), new Vector3(i * 1.8f - 2.7f, Low, 0));

        var air = new GameObject("ropes in the air").AddComponent<RopeSpace>();
        weight = Stage.Box("weight", "slate", new Vector3(0, -4, 0), Vector3.one).AddComponent<Body>();
        weight.mass = 5;
        for (int side = -1; side <= 1; side += 2)
        {
            // The ropes end at x -0.4 and 0.4 on the weight's top face, -4 + 0.5 = -3.5. Their
            // second tie moves from the plug to the weight, so the plug is hidden.
            RopeBody rope = Rope(air, "orange", new Vector3(side * 2.5f, 0, 0), new Vector3(side * 0.4f, -3.5f, 0));
            (rope.ties[1].pullsBody, rope.ties[1].target) = (true, weight.transform);
            plugs[^1].gameObject.SetActive(false);
        }
        StartTask(Play());
    }

    RopeBody Rope(RopeSpace space, string color, Vector3 nut, Vector3 plug)
    {
        var o = new GameObject(color + " rope");
        // Inactive until the end of the method, so that no callback of the rope runs before its
        // line, radius and ties are set.
        o.SetActive(false);
        o.transform.SetParent(space.transform);
        o.transform.position = nut;
        var rope = o.AddComponent<RopeBody>();
        // Points are relative to the nut, where the object stands: a rope on the board gets (0,
        // 1.5 - 6, 0) = (0, -4.5, 0).
        rope.line = [Vector3.zero, plug - nut];
        rope.radius = 0.09f;
        plugs.Add(Stage.Ball("plug", color, plug, 0.4f).transform);
        rope.ties = [new RopeTie(0, Stage.Ball("nut", "ink", nut, 0.4f).transform), new RopeTie(1, plugs[^1])];
        var skin = o.AddComponent<MeshRenderer>();
        skin.sharedMaterial = new Material("Lit");
        var block = new MaterialBlock();
        block.SetColor("_Color", Palette.Get(color));
        skin.SetBlock(block);
        o.SetActive(true);
        ropes.Add(rope);
        return rope;
    }

    System.Collections.IEnumerator Play()
    {
        // Side 1 carries the plug from x -3.6 to 3.6, side -1 back again. Each round lifts,
        // crosses, then lowers to depth 0.
        for (int side = 1; side >= -1; side -= 2)
        {
            yield return Wait.Seconds(1);
            yield return plugs[0].TweenPosition(new Vector3(-side * 3.6f, Low, Lifted), 0.25f);
            yield return plugs[0].TweenPosition(new Vector3(side * 3.6f, Low, Lifted), 0.25f).Ease(Ease.Linear);
            yield return plugs[0].TweenPosition(new Vector3(side * 3.6f, Low, 0), 0.25f);
        }
        yield return Wait.Seconds(1);
        ropes[0].ties[1].target = null;
        isReeled = true;
    }

    public override void Update()
    {
        if (isReeled) ropes[0].restLength -= 4 * Clock.deltaTime;
    }
}
