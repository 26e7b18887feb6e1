/*
 * Writes the meshes, prefabs and particle effects that the levels and characters of each look are
 * built from. Make runs through TeleportLook.all, and for one look it first writes the shapes with
 * that look's colors and then the prefabs that refer to those meshes by path. Breakable, Special
 * and Prop are templates for prefabs that share a layout and take the look's folder and component
 * prefix from the enclosing method; Effect and Stream get everything through parameters. Prefabs
 * also refer to each other by path, so renaming a file here means changing the places that name
 * it, those in TeleportTemplates included.
 */
namespace Art;

/// <summary>Weapons, props and effects of both games.</summary>
sealed class TeleportThings : Generator
{
    /// <summary>Each points up; blades are in front.</summary>
    static readonly Dictionary<string, string> shapes = new()
    {
        ["knife"] = """
            - {shape: RoundedCylinder, size: [0.09, 0.26, 0.09], at: [0, -0.2, 0], round: 0.03, color: GRIP}
            - {shape: RoundedBox, size: [0.26, 0.06, 0.1], at: [0, -0.06, 0], round: 0.02, color: TRIM}
            - {shape: RoundedBox, size: [0.13, 0.3, 0.045], at: [0, 0.1, 0], round: 0.015, color: BLADE}
            - {shape: Cone, size: [0.13, 0.2, 0.045], at: [0, 0.34, 0], color: BLADE}
            """,
        ["axe"] = """
            - {shape: RoundedCylinder, size: [0.08, 0.72, 0.08], at: [0, -0.02, 0], round: 0.03, color: GRIP}
            - {shape: Cylinder, size: [0.42, 0.06, 0.42], at: [0.04, 0.2, 0], turn: [90, 0, 0], color: BLADE}
            - {shape: RoundedBox, size: [0.12, 0.16, 0.12], at: [0, 0.2, 0], round: 0.03, color: TRIM}
            """,
        ["star"] = """
            - {shape: Star, size: [0.62, 0.62, 0.09], color: BLADE}
            - {shape: Cylinder, size: [0.2, 0.13, 0.2], turn: [90, 0, 0], color: TRIM}
            """,
        ["sword"] = """
            - {shape: RoundedCylinder, size: [0.08, 0.22, 0.08], at: [0, -0.3, 0], round: 0.03, color: GRIP}
            - {shape: RoundedBox, size: [0.34, 0.07, 0.1], at: [0, -0.17, 0], round: 0.02, color: TRIM}
            - {shape: RoundedBox, size: [0.12, 0.54, 0.04], at: [0, 0.12, 0], round: 0.015, color: BLADE}
            - {shape: Cone, size: [0.12, 0.14, 0.04], at: [0, 0.46, 0], color: BLADE}
            """,
        ["boomerang"] = """
            - {path: [[-0.3, -0.2, 0, 0.05], [-0.16, 0.1, 0, 0.08], [0, 0.2, 0, 0.09], [0.16, 0.1, 0, 0.08], [0.3, -0.2, 0, 0.05]], flat: 0.5, color: TRIM}
            - {shape: Sphere, size: [0.14, 0.14, 0.12], at: [0, 0.2, 0], color: BLADE}
            """,
        ["hammer"] = """
            - {shape: RoundedCylinder, size: [0.08, 0.6, 0.08], at: [0, -0.1, 0], round: 0.03, color: GRIP}
            - {shape: RoundedBox, size: [0.5, 0.24, 0.24], at: [0, 0.24, 0], round: 0.06, color: BLADE}
            - {shape: RoundedBox, size: [0.1, 0.28, 0.28], at: [0, 0.24, 0], round: 0.04, color: TRIM}
            """,
        ["rocket"] = """
            - {shape: RoundedCylinder, size: [0.2, 0.36, 0.2], round: 0.05, color: "#f1f3f9"}
            - {shape: Cone, size: [0.2, 0.2, 0.2], at: [0, 0.26, 0], color: red}
            - {shape: RoundedBox, size: [0.42, 0.14, 0.05], at: [0, -0.14, 0], round: 0.02, color: red}
            - {shape: RoundedBox, size: [0.05, 0.14, 0.42], at: [0, -0.14, 0], round: 0.02, color: red}
            """,
        ["tube"] = """
            - {shape: RoundedCylinder, size: [0.3, 0.9, 0.3], at: [0, 0.1, 0], round: 0.05, color: GRIP}
            - {shape: Ring, size: [0.4, 0.12, 0.4], at: [0, 0.52, 0], color: TRIM}
            """,
        ["shield"] = """
            - {shape: RoundedBox, size: [0.86, 1.34, 0.1], round: 0.08, color: TRIM}
            - {shape: RoundedBox, size: [0.7, 1.18, 0.14], round: 0.05, color: BLADE}
            - {shape: Star, size: [0.4, 0.4, 0.2], color: TRIM}
            """,
        ["bits"] = "- {shape: RoundedBox, size: [0.14, 0.16, 0.06], round: 0.02, color: BLADE}",
        ["keg"] = """
            - {shape: RoundedCylinder, size: [0.74, 0.94, 0.74], at: [0, 0.47, 0], round: 0.12, color: red}
            - {shape: Ring, size: [0.82, 0.1, 0.82], at: [0, 0.22, 0], color: ink}
            - {shape: Ring, size: [0.82, 0.1, 0.82], at: [0, 0.72, 0], color: ink}
            - {shape: Star, size: [0.4, 0.4, 0.1], at: [0, 0.47, -0.37], color: yellow}
            - {path: [[0, 0.94, 0, 0.03], [0.06, 1.06, 0, 0.03], [0.16, 1.1, 0, 0.03]], color: "#f7eeda"}
            """,
        ["mine"] = """
            - {shape: Sphere, size: [0.64, 0.64, 0.64], color: ink}
            - {shape: Cone, size: [0.18, 0.22, 0.18], at: [0, 0.38, 0], color: red}
            - {shape: Cone, size: [0.18, 0.22, 0.18], at: [0, -0.38, 0], turn: [180, 0, 0], color: red}
            - {shape: Cone, size: [0.18, 0.22, 0.18], at: [0.38, 0, 0], turn: [0, 0, -90], color: red}
            - {shape: Cone, size: [0.18, 0.22, 0.18], at: [-0.38, 0, 0], turn: [0, 0, 90], color: red}
            - {shape: Sphere, size: [0.2, 0.2, 0.1], at: [0, 0, -0.3], color: red}
            """,
        ["saw"] = """
            - {shape: Gear, size: [1.3, 1.3, 0.16], count: 12, color: BLADE}
            - {shape: Cylinder, size: [0.5, 0.24, 0.5], turn: [90, 0, 0], color: red}
            """,
        ["plank"] = "- {shape: RoundedBox, size: [0.94, 0.3, 0.9], round: 0.05, color: WOOD}",
        ["barrel"] = """
            - {shape: RoundedCylinder, size: [0.34, 0.9, 0.34], at: [0, 0, 0.35], turn: [90, 0, 0], round: 0.06, color: GRIP}
            - {shape: Ring, size: [0.44, 0.14, 0.44], at: [0, 0, 0.78], turn: [90, 0, 0], color: TRIM}
            - {shape: Sphere, size: [0.56, 0.56, 0.56], color: TRIM}
            """,
        ["mount"] = """
            - {shape: RoundedBox, size: [0.8, 0.22, 0.8], at: [0, 0.11, 0], round: 0.05, color: GRIP}
            - {shape: RoundedCylinder, size: [0.3, 0.5, 0.3], at: [0, 0.4, 0], round: 0.05, color: GRIP}
            """,
        ["bubble"] = "- {shape: Sphere, size: [2.4, 2.4, 2.4], count: 24}",
    };

    /// <summary>
    /// Colors for the words in capitals in the shapes. Hex values carry their own quotes, since a
    /// bare # would begin a comment in YAML, while named colors go in as they are.
    /// </summary>
    static readonly Dictionary<string, string> sunny = new() { ["GRIP"] = "\"#6b4a8c\"", ["TRIM"] = "yellow", ["BLADE"] = "\"#eef4ff\"", ["WOOD"] = "\"#e0a060\"" };
    /// <summary>
    /// Needs the same keys as sunny: a word without an entry would stay in the mesh text as it is,
    /// with no error here.
    /// </summary>
    static readonly Dictionary<string, string> dim = new() { ["GRIP"] = "\"#2a2a3a\"", ["TRIM"] = "\"#ff9a3c\"", ["BLADE"] = "\"#c8dcf0\"", ["WOOD"] = "\"#5c4a44\"" };

    /// <summary>What the hero throws; levels take turns. Those with a lesson, 1 and 2, speak of a knife.</summary>
    static readonly string[] weapons = ["axe", "knife", "knife", "star", "sword", "hammer"];

    /// <summary>
    /// The method group picks the overload that takes a look, so the files of one look come out
    /// together before the next look begins.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make() => TeleportLook.all.SelectMany(Make);

    static IEnumerable<GeneratedFile> Make(TeleportLook look)
    {
        // Spark is a list of quoted colors without brackets, because Effect puts the brackets
        // around it.
        string kit = look.space + ".", folder = look.folder, spark = look.isDusk ? "\"#ffd27a\", \"#ff7a3c\", \"#ffffff\"" : "\"#ffffff\", \"#ffe45e\", \"#ff8a3c\"";
        // Goes through the color table and replaces each word in turn, so "color: TRIM" becomes
        // "color: yellow" in sunny and "color: "#ff9a3c"" in dim. No color contains one of the
        // words, so the order of replacing does not matter. Names such as red and ink are not in
        // the tables and stay the same in both looks. The line break is added because the raw
        // strings do not end with one.
        foreach ((string name, string text) in shapes)
            yield return look.File("weapons/" + name + ".mesh", (look.isDusk ? dim : sunny).Aggregate(text, (t, color) => t.Replace(color.Key, color.Value)) + "\n");

        // The index is the file's number, so moving an entry in weapons changes what weapon0 to
        // weapon5 are. The knife stands at 1 and 2 and gives two equal files; the sword at 4 is
        // the one that gets canRotate: false.
        for (int i = 0; i < weapons.Length; i++)
            yield return look.File($"prefab/weapon/weapon{i}.prefab", $$"""
                name: Weapon
                layer: L14
                components:
                  - {type: SphereCollider, radius: 0.2, bounce: 0.35, friction: 0.4}
                  - {type: Body, mass: 1, isKinematic: true, angularDrag: 0.3, freeze: [PositionZ, RotationX, RotationY], continuous: true}
                  - {type: BetweenSteps}
                  - {type: {{kit}}WeaponCtrl, canRotate: {{(weapons[i] == "sword" ? "false" : "true")}}, hitEffectPrefab: {{folder}}effects/hit.prefab, hitGEffectPrefab: {{folder}}effects/clink.prefab}
                children:
                  - {name: picture, components: [{type: MeshRenderer, mesh: {{folder}}weapons/{{weapons[i]}}.mesh, materials: [art/white.mat]}]}
                  - {name: trail, components: [{type: TrailRenderer, time: 0.22, startWidth: 0.34, endWidth: 0, startColor: "{{(look.isDusk ? "#ff9a5cc0" : "#ffffffe0")}}", endColor: "{{(look.isDusk ? "#ff5a3c00" : "#ffffff00")}}"}]}

                """);

        // The first name is the file, the second the shape, and the third the component with its
        // fields. They differ for the missile, which is saved as missile.prefab but shows the
        // rocket mesh and is called rocket inside.
        foreach ((string name, string mesh, string kind) in new[]
        {
            ("knife", "knife", "EnemyKnife, headToPlayer: true"), ("axe", "axe", "EnemyKnife, canRotate: true"), ("boomerang", "boomerang", "EnemyBoomerang, canRotate: true"),
            ("missile", "rocket", $"EnemyMissile, canRotate: true, Explodeparticle: {folder}effects/boom.prefab"),
        }) yield return look.File("weapons/" + name + ".prefab", Breakable(mesh, kind));

        // File and object names differ here as well: spark.prefab holds an object named star, and
        // seeker.prefab one named knife.
        yield return look.File("weapons/spark.prefab", Special("star", "canRotate: true"));
        // The prefix in this.type keeps the component's own field apart from the plain type, which
        // names its class.
        yield return look.File("weapons/seeker.prefab", Special("knife", "upToDir: true, this.type: 1"));
        // The tube and the turret below include this file by path, both as an inactive child.
        yield return look.File("weapons/rocket.prefab", Breakable("rocket", $"EnemyBomb, Explodeparticle: {folder}effects/boom.prefab"));

        // Place and turn are set here because the enemy's template includes the shield in its hand
        // without giving either.
        yield return look.File("weapons/shield.prefab", $$"""
            name: shield
            layer: L15
            tag: tag15
            at: [-0.1, -0.1, 0.1]
            turn: [120, 0, 0]
            components:
              - {type: MeshRenderer, mesh: {{folder}}weapons/shield.mesh, materials: [art/white.mat]}
              - {type: BoxCollider, size: [0.86, 1.34, 0.14]}
              - {type: Body, mass: 4, isKinematic: true, freeze: PositionZ}
              - {type: {{kit}}EnemyShield}

            """);
        // The tube points where the arm does.
        yield return look.File("weapons/tube.prefab", $$"""
            name: tube
            layer: L13
            turn: [180, 0, 0]
            components:
              - {type: MeshRenderer, mesh: {{folder}}weapons/tube.mesh, materials: [art/white.mat]}
              - {type: BoxCollider, size: [0.3, 0.9, 0.3], isTrigger: true}
              - {type: Body, mass: 2, isKinematic: true, freeze: PositionZ}
            children:
              - {from: {{folder}}weapons/rocket.prefab, at: [0, 0.7, 0], active: false}

            """);
        // The collider's radius of 1.2 is half of the 2.4 in the bubble shape, so what is hit
        // matches what is seen. Change both together. The boss's template includes it and sets the
        // height.
        yield return look.File("prefab/npc/bubble.prefab", $$"""
            name: BossShield
            layer: L15
            tag: tag15
            components:
              - {type: SphereCollider, radius: 1.2}
              - {type: Body, isKinematic: true}
              - {type: MeshRenderer, mesh: {{folder}}weapons/bubble.mesh, materials: [{{folder}}bubble.mat]}

            """);

        // The keg stands on its origin: the capsule reaches from 0.48 - 0.48 = 0 up to 0.96 and
        // the drum from 0 to 0.94. The fuse, which rises to about 1.1, is outside the collider.
        yield return look.File("props/keg.prefab", Prop("keg", "CapsuleCollider, radius: 0.38, height: 0.96, center: [0, 0.48, 0]", $"Powder, explodeparticle: {folder}effects/bigboom.prefab"));
        // The mine is centred on its origin instead. Its collider is a little larger than the
        // ball, whose radius is 0.32, and leaves out the spikes, which are centred at 0.38.
        yield return look.File("props/mine.prefab", Prop("mine", "SphereCollider, radius: 0.36", $"Bomb, explodeparticle: {folder}effects/boom.prefab"));
        // The gear is 1.3 wide, so a radius of 0.6 ends just inside its outer edge at 0.65.
        yield return look.File("props/saw.prefab", Prop("saw", "SphereCollider, radius: 0.6", "Gear"));
        // The outer box, 1 high with its base at the origin, encloses three planks. Each is 0.3
        // high, so with centres at 0.16, 0.5 and 0.84 they fill 0.01 to 0.31, 0.35 to 0.65 and
        // 0.69 to 0.99 without touching. The planks have bodies and colliders of their own, so
        // they can move apart from one another, and they are on a different layer from the box.
        yield return look.File("props/crate.prefab", $$"""
            name: crate
            layer: L16
            components:
              - {type: BoxCollider, size: [1, 1, 1], center: [0, 0.5, 0]}
              - {type: Body, useGravity: false, freeze: All}
              - {type: {{kit}}Crashed, playsoundName: "crack", canBeNoneCol: true}
            children:
              - {name: low, layer: L13, at: [0, 0.16, 0], components: [{type: MeshRenderer, mesh: {{folder}}weapons/plank.mesh, materials: [art/white.mat]}, {type: BoxCollider, size: [0.9, 0.3, 0.9]}, {type: Body, isKinematic: true, freeze: PositionZ}]}
              - {name: middle, layer: L13, at: [0, 0.5, 0], components: [{type: MeshRenderer, mesh: {{folder}}weapons/plank.mesh, materials: [art/white.mat]}, {type: BoxCollider, size: [0.9, 0.3, 0.9]}, {type: Body, isKinematic: true, freeze: PositionZ}]}
              - {name: high, layer: L13, at: [0, 0.84, 0], components: [{type: MeshRenderer, mesh: {{folder}}weapons/plank.mesh, materials: [art/white.mat]}, {type: BoxCollider, size: [0.9, 0.3, 0.9]}, {type: Body, isKinematic: true, freeze: PositionZ}]}

            """);
        // The base's box ends at 0.7 and the barrel turns about a point just above it, at 0.78.
        // The barrel's mesh runs along z, so the quarter turn about y lays it along x. The
        // rocket's mesh points up and needs its own quarter turn about x to lie in line with the
        // barrel; at 0.9 it sits just past the barrel's end at 0.8.
        yield return look.File("props/turret.prefab", $$"""
            name: turret
            layer: L16
            components:
              - {type: BoxCollider, size: [0.8, 0.7, 0.8], center: [0, 0.35, 0]}
              - {type: MeshRenderer, mesh: {{folder}}weapons/mount.mesh, materials: [art/white.mat]}
              - {type: {{kit}}Paotai, grayMat: {{folder}}gray.mat}
            children:
              - name: center
                at: [0, 0.78, 0]
                turn: [0, 90, 0]
                components: [{type: MeshRenderer, mesh: {{folder}}weapons/barrel.mesh, materials: [art/white.mat]}]
                children: [{from: {{folder}}weapons/rocket.prefab, at: [0, 0, 0.9], turn: [90, 0, 0], active: false}]

            """);

        // Ranges are passed as finished text, so no fraction is formatted here and the culture
        // cannot change the decimal point.
        yield return look.File("effects/flash.prefab", Effect("flash", 26, "[0.2, 0.5]", "[1, 5]", "[0.2, 0.5]", look.isDusk ? "\"#ff8a5c\", \"#ffffff\"" : "\"#ffffff\", \"#8fe4ff\", \"#ffe45e\"", "circle"));
        // Weapons name this as hitEffectPrefab and the smaller, slower clink as hitGEffectPrefab.
        yield return look.File("effects/hit.prefab", Effect("hit", 18, "[0.2, 0.45]", "[2, 7]", "[0.16, 0.4]", spark, "star"));
        yield return look.File("effects/clink.prefab", Effect("clink", 6, "[0.15, 0.3]", "[1, 3]", "[0.08, 0.2]", spark, "circle"));
        yield return look.File("effects/hurt.prefab", Effect("hurt", 22, "[0.3, 0.7]", "[1, 5]", "[0.14, 0.34]", look.isDusk ? "\"#ff5a3c\", \"#ffb45c\"" : "\"#ff7a6a\", \"#ffe45e\", \"#ffffff\"", "star"));
        // Used by the mine, the missile, the rocket and the special weapons; the keg has bigboom,
        // with about twice the particles.
        yield return look.File("effects/boom.prefab", Effect("boom", 34, "[0.3, 0.7]", "[1, 6]", "[0.4, 1.1]", spark, "circle"));
        yield return look.File("effects/bigboom.prefab", Effect("bigboom", 70, "[0.4, 0.9]", "[2, 10]", "[0.5, 1.6]", spark, "circle"));
        // At 40 particles a second, each living 0.375 seconds on average, about 15 are visible at
        // once; smoke, at 14 a second, has about 5.
        yield return look.File("effects/trail.prefab", Stream("trail", 40, "[0.12, 0.26]", look.isDusk ? "\"#ff8a5c\"" : "\"#8fe4ff\", \"#ffffff\""));
        yield return look.File("effects/smoke.prefab", Stream("smoke", 14, "[0.2, 0.4]", look.isDusk ? "\"#4a506880\"" : "\"#ffffffa0\""));

        // The text in kind comes straight after the component prefix and may bring fields along,
        // as in "EnemyMissile, canRotate: true". The intact picture and the three pieces are
        // separate children, and the pieces start inactive, each with a kinematic body of its own.
        // The collider is on the root and so does not depend on which of the two is shown.
        string Breakable(string mesh, string kind) => $$"""
            name: {{mesh}}
            layer: L15
            components:
              - {type: SphereCollider, radius: 0.16, isTrigger: true}
              - {type: Body, mass: 0.3, isKinematic: true, freeze: [PositionZ, RotationX, RotationY]}
              - {type: {{kit}}{{kind}}}
              - {type: {{kit}}EnemyWeaponTag}
            children:
              - {name: whole, components: [{type: MeshRenderer, mesh: {{folder}}weapons/{{mesh}}.mesh, materials: [art/white.mat]}, {type: TrailRenderer, time: 0.16, startWidth: 0.2, endWidth: 0, startColor: "#ff5a4ad0", endColor: "#ff5a4a00"}]}
              - name: pieces
                active: false
                children:
                  - {name: one, at: [0, 0.1, 0], components: [{type: MeshRenderer, mesh: {{folder}}weapons/bits.mesh, materials: [art/white.mat]}, {type: Body, mass: 0.1, isKinematic: true}]}
                  - {name: two, at: [0.06, -0.1, 0], components: [{type: MeshRenderer, mesh: {{folder}}weapons/bits.mesh, materials: [art/white.mat]}, {type: Body, mass: 0.1, isKinematic: true}]}
                  - {name: three, at: [-0.06, 0, 0], components: [{type: MeshRenderer, mesh: {{folder}}weapons/bits.mesh, materials: [art/white.mat]}, {type: Body, mass: 0.1, isKinematic: true}]}

            """;

        // The values stand between two commas of the component, so they must not be empty or bring
        // a comma at either end.
        string Special(string mesh, string values) => $$"""
            name: {{mesh}}
            layer: L15
            components:
              - {type: SphereCollider, radius: 0.24, isTrigger: true}
              - {type: Body, mass: 0.3, isKinematic: true, freeze: [PositionZ, RotationX, RotationY]}
              - {type: {{kit}}EnemySpecialWeapon, {{values}}, hiteffect: {{folder}}effects/boom.prefab}
              - {type: MeshRenderer, mesh: {{folder}}weapons/{{mesh}}.mesh, materials: [art/red.mat]}
              - {type: TrailRenderer, time: 0.2, startWidth: 0.3, endWidth: 0, startColor: "#ff5a4ad0", endColor: "#ff5a4a00"}

            """;

        // Both shape and kind begin with a type name and may go on with fields. Only kind gets the
        // look's prefix, since the colliders belong to the engine.
        string Prop(string mesh, string shape, string kind) => $$"""
            name: {{mesh}}
            layer: L16
            components:
              - {type: {{shape}}}
              - {type: Body, isKinematic: true}
              - {type: MeshRenderer, mesh: {{folder}}weapons/{{mesh}}.mesh, materials: [art/white.mat]}
              - {type: {{kit}}{{kind}}}

            """;
    }

    /// <summary>
    /// One burst: with a rate of 0 all particles come from the single count, and without looping it
    /// ends by itself. Since playOnStart is false, something has to start it. Particles shrink to
    /// 0.8 of their size by 60 percent of their life and then to nothing. The $ before {sprite} is
    /// a plain character, giving art/kit.png$star.
    /// </summary>
    static string Effect(string name, int count, string lifetime, string speed, string size, string colors, string sprite) =>
        $"name: {name}\ncomponents: [{{type: ParticleSystem, playOnStart: false, loop: false, rate: 0, duration: 0.1, bursts: [{{count: {count}}}], lifetime: {lifetime}, speed: {speed}, size: {size}, turn: [0, 360], shape: Sphere, radius: 0.15, colors: [{colors}], sprite: art/kit.png${sprite}, sizeOverLife: [[0, 1], [0.6, 0.8], [1, 0]], sortingOrder: 20}}]\n";

    /// <summary>
    /// A steady flow instead of a burst. The object starts inactive, so it has to be switched on
    /// before anything shows. With inWorld the particles stay where they were born while the hero
    /// moves on, and the sorting order of 5 is below the 20 of the bursts.
    /// </summary>
    static string Stream(string name, int rate, string size, string colors) =>
        $"name: {name}\nactive: false\ncomponents: [{{type: ParticleSystem, inWorld: true, rate: {rate}, lifetime: [0.25, 0.5], speed: [0, 0.4], size: {size}, shape: Sphere, radius: 0.25, colors: [{colors}], sprite: art/kit.png$circle, sizeOverLife: [[0, 1], [1, 0]], sortingOrder: 5}}]\n";
}
