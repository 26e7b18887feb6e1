/*
 * Generates the meshes of the rides and the prefabs that use them. Make lists the meshes, each
 * with the method that puts its shapes together, then the winner's prefab and one prefab for each
 * ride. Ride writes the skeleton that they share and inserts a look from Toy or Runner, with
 * Turning for parts that spin. Much is tied together only by text: a mesh named in Toy or Turning
 * must be built in Make, and an id after a dollar sign must exist in the same prefab.
 */
using Engine;
using static System.FormattableString;

namespace Art;

/// <summary>
/// What one becomes: toys with eyes, in the colour of their racer. Each is a template with a body that slides along its lane,
/// half a metre above the ground in the middle, and a model that shrinks and pops up when its racer changes.
/// </summary>
sealed class TransRunRides : ToyCars
{
    const string Cream = "#fff3df", Skin = "#ffd9b0", Steel = "#c9cfdf", Steel2 = "#98a2bd";

    /// <summary>
    /// Toy, Turning and Winner build their mesh paths from this. The prefabs go to a path of their
    /// own.
    /// </summary>
    protected override string Folder => TransRunRoads.Folder + "art/mode/";

    /// <summary>
    /// Metres a second on roads, water, planks and stairs. What gets along everywhere is slow everywhere, so that nobody wins with one
    /// ride: tests try each alone.
    /// </summary>
    readonly record struct Speeds(float road, float water, float plank, float stairs);

    /// <summary>
    /// Each ground has another fastest ride: the car on roads with 14, the boat in water with 15,
    /// the bike on planks with 12.5 and the runner on stairs with 6.5. Check this balance when a
    /// speed changes. The first argument of Ride names the prefab and need not be the mesh's name:
    /// zuandiji shows the drill. Wheels turn about x, their axle, while propeller and cone turn
    /// about z, the way they point.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make() =>
    [
        Car("car", Racer), Car("boat", Boat), Car("plane", Plane), Car("wing", Wing), Car("drill", Drill), Car("bike", Bike),
        Car("propeller", Propeller), Car("cone", Cone), Car("wheel", Wheel), Car("stage", Stage), Winner(),
        Ride("run", "RunControl", new(5.2f, 2, 6, 6.5f), "mClimbSpeed: 4", Runner(), "", "sound/tick.wav", 0),
        Ride("plane", "PlaneControl", new(6, 6, 5, 5), "mUpSpeed: 14, mUpHeight: 2.3", Toy("plane", Turning("propeller", 0, 0.5f, 1.02f)), "turning: [$propeller.Transform], turn: [0, 0, 160], idleTurn: 6", Motor, 1.6f),
        Ride("boat", "BoatControl", new(4, 15, 2, 1.5f), "", Toy("boat"), "", Motor, 0.7f),
        Ride("wing", "WingControl", new(7.5f, 5, 3, 2), "mWingSpeed: 19", Toy("wing"), "", "sound/whoosh.wav", 0),
        Ride("zuandiji", "ZuandijiControl", new(8, 1.5f, 2.5f, 2.5f), "", Toy("drill", Turning("cone", 0, 0.5f, 0.72f)), "turning: [$cone.Transform], turn: [0, 0, 120], idleTurn: 5", Motor, 0.5f),
        Ride("car", "CarControl", new(14, 1.5f, 3, 2.5f), "", Toy("car"), "", Motor, 1),
        Ride("bike", "BikeControl", new(8.5f, 1.5f, 12.5f, 2.5f), "", Toy("bike", Turning("wheel", 0, 0.3f, 0.58f) + Turning("wheel", 0, 0.3f, -0.52f, "back")), "turning: [$wheel.Transform, $back.Transform], turn: [190, 0, 0]", Motor, 1.3f),
    ];

    /// <summary>Whoever was first, on the highest stage. He turns to the camera, which comes round to him.</summary>
    GeneratedFile Winner() => TransRunRoads.File("art/prefab/mode/winner.prefab", $$"""
        name: winner
        components: [{type: ClipPlayer, clip: {{TransRunRoads.Folder}}art/cheer.anim}]
        children:
          - name: look
            at: [0, 0.5, 0]
            children:
        {{Runner()}}
          - {id: stage, name: stage, components: [{type: MeshRenderer, mesh: {{Folder}}stage.mesh, materials: [art/red.mat, art/white.mat]}, {type: TransRun.PlayerMaterial, mBodyRenderer: $stage.MeshRenderer, {{Colors}}}]}
          - name: feast
            at: [0, 1.6, 0]
            components: [{type: ParticleSystem, rate: 24, bursts: [{count: 70}], lifetime: [0.9, 1.8], speed: [2.5, 6.5], size: [0.07, 0.16], turn: [0, 360], spin: [-300, 300], gravity: 0.7, shape: Sphere, radius: 0.7, sprite: art/kit.png$panel-small, colors: ["#ff5a5f", "#ffd23f", "#3aa7e8", "#47c07a", "#9a7bea", "#ffffff"]}]

        """);

    /// <summary>
    /// The block is 0.5 high from the ground up, which is why Winner lifts the figure by 0.5. Its
    /// front lies at 0.65, half of its depth of 1.3, so the digit at 0.66 stands out from it.
    /// </summary>
    void Stage()
    {
        Box(0.25f, 0, 1.5f, 0.5f, 1.3f, null, 0.08f);
        Box(0.48f, 0, 1.6f, 0.08f, 1.4f, "#ffd23f", 0.03f);
        // A one, seen by whoever looks at his face.
        Box(0.24f, 0.66f, 0.1f, 0.34f, 0.06f, "#ffffff", 0.02f);
        Box(0.09f, 0.66f, 0.26f, 0.07f, 0.06f, "#ffffff", 0.02f);
        // The slanted stroke of the digit. It is made with Shape because it needs a turn.
        Shape(ShapeKind.RoundedBox, 0.06f, 0.36f, 0.66f, 0.16f, 0.07f, 0.06f, "#ffffff", 0.02f, "0, 0, 40");
    }

    /// <summary>
    /// One sound serves five rides, and the pitch tells them apart: 1.6 for the plane, 1.3 for the
    /// bike, 1 for the car, 0.7 for the boat and 0.5 for the drill. For a pitch of 0, Ride still
    /// writes a sound source, but with volume 0 and pitch 1.
    /// </summary>
    const string Motor = "riveradazo/transrun/motor.wav";

    /// <param name="look">The model's children.</param>
    /// <param name="moving">Fields of its look that move by themselves.</param>
    /// <param name="pitch">0: no sound that goes on.</param>
    static GeneratedFile Ride(string name, string control, Speeds speeds, string more, string look, string moving, string sound, float pitch) => TransRunRoads.File("art/prefab/mode/mode_" + name + ".prefab", Invariant($$"""
        name: mode_{{name}}
        layer: L13
        components:
          - {type: Body, freeze: [PositionX, RotationX, RotationY, RotationZ]}
          - {type: CapsuleCollider, {{(name == "run" ? "center: [0, 0.2, 0], radius: 0.3, height: 1.4" : $"center: [0, {(name == "wing" ? "-0.32], radius: 0.18" : "-0.1, 0], radius: 0.4")}, height: 1.9, direction: 2")}}, friction: 0}
          - {type: SoundSource, clip: {{sound}}, loop: true, volume: {{(pitch == 0 ? 0 : 0.22f)}}, pitch: {{(pitch == 0 ? 1 : pitch)}}}
          - {type: TransRun.{{control}}, mMaxSpeedInForward: {{speeds.road}}, mMaxSpeedInPool: {{speeds.water}}, mMaxSpeedInSinglePlank: {{speeds.plank}}, mMaxSpeedInElevator: {{speeds.stairs}}{{(more == "" ? "" : ", " + more)}}}
          - {type: TransRun.RideLook, look: $look.Transform, shadow: $shadow.Transform, splash: $splash.ParticleSystem, sparks: $sparks.ParticleSystem, mood: $mood{{(moving == "" ? "" : ", " + moving)}}{{(name == "run" ? ", legs: $model.Animator" : "")}}}
        children:
          - id: model
            name: model
            at: [0, -0.5, 0]
            components: [{type: Animator, plan: riveradazo/transrun/art/{{(name == "run" ? "runner" : "ride")}}.animator}, {type: TransRun.PlayerAniHelper}]
            children:
              - id: look
                name: look
                children:
        {{look}}
          - {id: shadow, name: shadow, turn: [90, 0, 0], scale: [{{(name == "run" ? "1.1, 1.1" : "1.5, 2.6")}}, 1], components: [{type: SpriteRenderer, sprite: art/kit.png$shadow, color: "#1a103070"}]}
          - {id: mood, name: mood, active: false, at: [0, {{(name == "run" ? 1.9 : 1.5)}}, 0], turn: [27, 0, 0], components: [{type: SpriteRenderer, sprite: riveradazo/transrun/sprites.png$sad, drawing: Sliced, size: [0.8, 0.8], sortingOrder: 5}]}
          - {id: splash, name: splash, at: [0, 0, 0.3], components: [{type: ParticleSystem, playOnStart: false, rate: 60, lifetime: [0.35, 0.7], speed: [2, 4.2], size: [0.14, 0.42], gravity: 1, shape: Sphere, radius: 0.7, sprite: art/kit.png$circle, colors: ["#ffffff", "#d8f5ff", "#a9e4fb"], sizeOverLife: [[0, 1], [1, 0.2]]}]}
          - {id: sparks, name: sparks, at: [0, -0.35, 0], components: [{type: ParticleSystem, playOnStart: false, rate: 70, lifetime: [0.2, 0.45], speed: [2, 5], size: [0.06, 0.2], gravity: 0.8, shape: Sphere, radius: 0.5, sprite: art/kit.png$circle, colors: ["#ffd23f", "#ff9a2e", "#ffffff", "#c9bfae"], sizeOverLife: [[0, 1], [1, 0]]}]}

        """));

    /// <summary>
    /// Toys, stage, shirt and sleeves share this list, so one place in it means the same colour on
    /// each of them. Keep the order.
    /// </summary>
    const string Colors = "mMatArr: [art/red.mat, art/sky.mat, art/lime.mat, art/violet.mat]";

    /// <summary>
    /// The ten leading spaces matter: Ride inserts the look as it is, and they make it a child of
    /// the look node. Further parts follow directly, so their text has to begin with a line break,
    /// as that of Turning does.
    /// </summary>
    string Toy(string mesh, string more = "") => $"          - {{id: body, name: body, scale: [1.15, 1.15, 1.15], components: [{{type: MeshRenderer, mesh: {Folder}{mesh}.mesh, materials: [art/red.mat, art/white.mat]}}, {{type: TransRun.PlayerMaterial, mBodyRenderer: $body.MeshRenderer, {Colors}}}]}}" + more;

    /// <summary>
    /// The body is scaled by 1.15 about its origin, so positions given in the mesh's measures are
    /// multiplied too: a height of 0.5 becomes about 0.575, and the part stays where the body
    /// expects it. Both materials are white and there is no PlayerMaterial, so the racer's colour
    /// does not reach it. The id is the mesh's name unless one is given; the bike's second wheel
    /// needs its own, or $wheel would mean two nodes. Numbers are written invariantly, since a
    /// decimal comma would split a value in the list.
    /// </summary>
    string Turning(string mesh, float x, float y, float z, string id = null) =>
        Invariant($"\n          - {{id: {id ?? mesh}, name: {id ?? mesh}, at: [{x * 1.15f}, {y * 1.15f}, {z * 1.15f}], scale: [1.15, 1.15, 1.15], components: [{{type: MeshRenderer, mesh: {Folder}{mesh}.mesh, materials: [art/white.mat, art/white.mat]}}]}}");

    /// <summary>
    /// Has four entries like Colors, so each racer's place in the list has its hair as well.
    /// </summary>
    const string Hair = "mMatArr: [art/brown.mat, art/yellow-dark.mat, art/ink.mat, art/orange-dark.mat]";

    /// <summary>The kit's figure in a shirt of his colour, with hair of his own.</summary>
    static string Runner() => $$"""
                  - {id: figure, name: figure, from: art/figure.prefab, scale: [1.05, 1.05, 1.05]}
                  - {name: shirt, components: [{type: TransRun.PlayerMaterial, mBodyRenderer: $figure/chest.MeshRenderer, {{Colors}}}]}
                  - {name: hair, components: [{type: TransRun.PlayerMaterial, mBodyRenderer: $figure/head.MeshRenderer, {{Hair}}}]}
                  - {name: left, components: [{type: TransRun.PlayerMaterial, mBodyRenderer: $figure/arm_left.MeshRenderer, {{Colors}}}]}
                  - {name: right, components: [{type: TransRun.PlayerMaterial, mBodyRenderer: $figure/arm_right.MeshRenderer, {{Colors}}}]}
        """;

    void Racer()
    {
        Chassis(1.1f, 2, 0.56f);
        Box(0.36f, 0, 0.9f, 0.28f, 1.86f, null, 0.13f);
        Box(0.56f, -0.16f, 0.66f, 0.26f, 0.86f, Glass, 0.11f);
        Box(0.69f, -0.2f, 0.6f, 0.1f, 0.66f, null, 0.05f);
        foreach (int s in new[] { -1, 1 })
        {
            Box(0.76f, -0.2f, 0.1f, 0.03f, 0.6f, "#ffffff", 0.01f, s * 0.1f);
            // Struts of the spoiler. They reach up to 0.78 and its underside is at 0.765, so they
            // end inside it and leave no gap.
            Box(0.62f, -0.82f, 0.06f, 0.32f, 0.12f, Ink, 0.02f, s * 0.28f);
        }
        Box(0.8f, -0.84f, 0.94f, 0.07f, 0.28f, null, 0.03f);
        Eyes(0.56f, 0.46f);
    }

    void Boat()
    {
        // The hull is a stretched sphere. Its centre is at 0.34, half of its height of 0.68, so
        // the keel just touches the ground.
        Shape(ShapeKind.Sphere, 0, 0.34f, 0, 1, 0.68f, 2.1f, count: 20);
        Shape(ShapeKind.Tube, 0, 0.5f, 0, 1.04f, 0.14f, 2.14f, "#ffffff", 0.05f);
        Shape(ShapeKind.Disc, 0, 0.48f, 0, 0.9f, 0.06f, 1.9f, "#e0a262");
        Box(0.66f, -0.2f, 0.56f, 0.34f, 0.6f, "#ffffff", 0.1f);
        Box(0.86f, -0.2f, 0.62f, 0.08f, 0.7f, null, 0.04f);
        // A chimney with a band, and a life belt.
        Shape(ShapeKind.RoundedCylinder, 0, 1.05f, -0.28f, 0.22f, 0.4f, 0.22f, Ink, 0.04f);
        // The band is 0.02 wider than the chimney, or it would vanish inside it.
        Shape(ShapeKind.Cylinder, 0, 1.06f, -0.28f, 0.24f, 0.1f, 0.24f, "#ffd23f");
        // Turned upright and set at -0.52, just behind the cabin's back wall at -0.5.
        Shape(ShapeKind.Ring, 0, 0.66f, -0.52f, 0.3f, 0.08f, 0.3f, "#ff7a1f", turn: "90, 0, 0");
        Eyes(0.68f, 0.36f);
    }

    /// <summary>
    /// The propeller is not part of this mesh, because it has to turn by itself. Make places it at
    /// a height of 0.5 and 1.02 ahead, on the axis of the fuselage and within the nose ball, which
    /// reaches to 1.07.
    /// </summary>
    void Plane()
    {
        Shape(ShapeKind.Capsule, 0, 0.5f, 0, 0.56f, 1.9f, 0.56f, turn: "90, 0, 0", count: 18);
        Box(0.62f, 0.12f, 1.3f, 0.08f, 0.5f, null, 0.04f);
        // Stands out from the wing by 0.01 at the top and at both ends; faces in the same plane
        // would flicker.
        Box(0.63f, 0.12f, 1.32f, 0.08f, 0.14f, "#ffffff", 0.04f);
        Box(0.62f, -0.82f, 0.66f, 0.06f, 0.26f, null, 0.03f);
        Box(0.84f, -0.84f, 0.07f, 0.4f, 0.28f, null, 0.03f);
        Ball(0, 0.5f, 0.92f, 0.3f, "#ffd23f");
        Ball(0, 0.76f, -0.2f, 0.36f, "#bfeaff");
        foreach (int s in new[] { -1, 1 }) Shape(ShapeKind.Cylinder, s * 0.28f, 0.14f, 0.26f, 0.26f, 0.1f, 0.26f, Tyre, turn: "0, 0, 90", count: 14);
        Eyes(0.72f, 0.4f, 0.14f, 0.24f);
    }

    /// <summary>
    /// Two crossed blades around the origin, so that turning the node spins them on the spot.
    /// </summary>
    void Propeller()
    {
        Box(0, 0, 0.9f, 0.1f, 0.04f, Cream, 0.02f);
        Box(0, 0, 0.1f, 0.9f, 0.04f, Cream, 0.02f);
    }

    /// <summary>Two sails in a V, and somebody who hangs below.</summary>
    void Wing()
    {
        // Builds both halves from one set of numbers. Mirroring across the middle flips the
        // sideways position and the turns about y and z, but not the turn about x: the sail has 0,
        // -32, -9 on one side and 0, 32, 9 on the other.
        foreach (int s in new[] { -1, 1 })
        {
            Shape(ShapeKind.RoundedBox, s * 0.34f, 1.2f, -0.08f, 0.78f, 0.05f, 0.72f, null, 0.02f, $"0, {s * -32}, {s * -9}");
            Shape(ShapeKind.RoundedBox, s * 0.38f, 1.225f, -0.12f, 0.2f, 0.05f, 0.7f, "#ffffff", 0.02f, $"0, {s * -32}, {s * -9}");
            Shape(ShapeKind.Cylinder, s * 0.2f, 0.86f, 0.1f, 0.04f, 0.7f, 0.04f, Ink, turn: $"-14, 0, {s * -24}", count: 8);
            Shape(ShapeKind.Capsule, s * 0.12f, 0.42f, -0.62f, 0.15f, 0.6f, 0.15f, Ink, turn: "90, 0, 0", count: 10);
        }
        Shape(ShapeKind.Capsule, 0, 0.48f, -0.12f, 0.36f, 0.8f, 0.34f, turn: "80, 0, 0", count: 14);
        Ball(0, 0.62f, 0.34f, 0.38f, Skin);
        Shape(ShapeKind.Sphere, 0, 0.68f, 0.3f, 0.42f, 0.34f, 0.42f, "#ffffff", count: 14);
        Box(0.64f, 0.47f, 0.3f, 0.1f, 0.12f, Ink, 0.04f);
    }

    void Drill()
    {
        foreach (int s in new[] { -1, 1 })
        {
            Shape(ShapeKind.RoundedBox, s * 0.4f, 0.2f, -0.15f, 0.24f, 0.38f, 1.5f, Tyre, 0.16f);
            // Three wheels to a track, at -0.62, -0.16 and 0.3 along it. Their outer faces are at
            // 0.54 and the track's at 0.52, so they show by 0.02.
            for (int i = 0; i < 3; i++) Shape(ShapeKind.Cylinder, s * 0.5f, 0.2f, -0.62f + i * 0.46f, 0.24f, 0.08f, 0.24f, "#ffd23f", turn: "0, 0, 90", count: 12);
        }
        Box(0.52f, -0.2f, 0.84f, 0.42f, 1.24f, null, 0.14f);
        Box(0.8f, -0.36f, 0.6f, 0.3f, 0.66f, Glass, 0.1f);
        Box(0.96f, -0.38f, 0.64f, 0.08f, 0.74f, null, 0.04f);
        // The collar covers the place where the separate cone begins. It reaches forward to 0.6,
        // while the cone, set at 0.72, starts at about 0.53.
        Shape(ShapeKind.Cylinder, 0, 0.5f, 0.5f, 0.66f, 0.2f, 0.66f, Ink, turn: "90, 0, 0", count: 18);
        Eyes(0.82f, 0.16f);
    }

    /// <summary>Of the drill, around its middle.</summary>
    void Cone()
    {
        Shape(ShapeKind.Cone, 0, 0, 0.16f, 0.72f, 0.7f, 0.72f, Steel, turn: "90, 0, 0", count: 20);
        // Studs in a spiral that narrows with the cone. The first sits 0.34 from the axis at
        // -0.14, the ninth about 0.04 from it at 0.41. Steps of 1.1 radians make about 1.4 turns,
        // and without the spiral the spinning of a smooth cone would hardly show.
        for (int i = 0; i < 9; i++)
        {
            float along = i / 9f, wide = 0.34f * (1 - along);
            Shape(ShapeKind.Sphere, MathF.Sin(i * 1.1f) * wide, MathF.Cos(i * 1.1f) * wide, -0.14f + along * 0.62f, 0.14f, 0.14f, 0.14f, Steel2, count: 8);
        }
    }

    /// <summary>
    /// Frame and rider only. The wheels are separate nodes that Make adds at 0.58 and -0.52, so
    /// that they can turn.
    /// </summary>
    void Bike()
    {
        Shape(ShapeKind.Capsule, 0, 0.5f, 0, 0.26f, 1.1f, 0.24f, turn: "90, 0, 0", count: 14);
        Shape(ShapeKind.Cylinder, 0, 0.56f, 0.5f, 0.07f, 0.66f, 0.07f, Steel2, turn: "-24, 0, 0", count: 10);
        Shape(ShapeKind.Cylinder, 0, 0.86f, 0.36f, 0.06f, 0.62f, 0.06f, Ink, turn: "0, 0, 90", count: 10);
        Ball(0, 0.72f, 0.52f, 0.2f, "#fff6b0");
        // The rider, with a helmet.
        Shape(ShapeKind.Capsule, 0, 0.94f, -0.1f, 0.38f, 0.62f, 0.34f, turn: "24, 0, 0", count: 14);
        // Arms and legs in pairs. Only the arms need a mirrored turn, 8 degrees about y; the legs
        // just change sides.
        foreach (int s in new[] { -1, 1 })
        {
            Shape(ShapeKind.Capsule, s * 0.22f, 0.98f, 0.16f, 0.12f, 0.5f, 0.12f, Skin, turn: $"62, {s * 8}, 0", count: 8);
            Shape(ShapeKind.Capsule, s * 0.19f, 0.56f, 0.02f, 0.16f, 0.5f, 0.16f, Ink, turn: "-30, 0, 0", count: 8);
        }
        Ball(0, 1.36f, 0.04f, 0.4f, Skin);
        Shape(ShapeKind.Sphere, 0, 1.42f, 0, 0.46f, 0.42f, 0.48f, null, count: 16);
        Box(1.36f, 0.2f, 0.32f, 0.13f, 0.1f, Ink, 0.04f);
        Box(1.62f, -0.02f, 0.08f, 0.06f, 0.4f, "#ffffff", 0.02f);
    }

    /// <summary>
    /// Built around its axle, as it turns about its origin. The radius is 0.3, the height at which
    /// Make mounts it, so it touches the ground.
    /// </summary>
    void Wheel()
    {
        Shape(ShapeKind.Cylinder, 0, 0, 0, 0.6f, 0.14f, 0.6f, Tyre, turn: "0, 0, 90", count: 20);
        // Tyre, hub and spokes are 0.14, 0.16 and 0.17 thick, so each shows on both sides of the
        // one before.
        Shape(ShapeKind.Cylinder, 0, 0, 0, 0.36f, 0.16f, 0.36f, Cream, turn: "0, 0, 90", count: 14);
        // The spokes are 0.5 long and reach past the hub's 0.36 onto the tyre. They make the
        // turning visible, which plain discs would not.
        Box(0, 0, 0.17f, 0.5f, 0.07f, Steel2, 0.02f);
        Box(0, 0, 0.17f, 0.07f, 0.5f, Steel2, 0.02f);
    }
}
