using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Packer.Stages;

/// <summary>
/// The stages of the battle: a camera that looks down, twelve places, and all that belongs to them. A new arrangement is one
/// more <see cref="StageLayout"/>.
/// </summary>
sealed class LayoutGenerator : Generator
{
    const string Folder = "art/maps/battle/", Down = "[38, 0, 0]";

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (StageLayout layout in StageLayout.every) yield return File("layout/" + layout.name + ".prefab", Template(layout));
        // Bundles have small letters in their paths.
        IEnumerable<string> names = StageLayout.every.Select(layout => layout.name.ToLowerInvariant());
        yield return File("layouts.asset", $"""
            type: Ostrel.Battle.BattleLayoutDirectory
            directory: {Folder}layout
            names: [{string.Join(", ", names.Where(name => name[0] == 'l'))}]
            bossNames: [{string.Join(", ", names.Where(name => name[0] == 'k'))}]
            defaultName: {Folder}layout/{names.First()}.prefab
            """);
        yield return new GeneratedFile(Folder + "stage/place.png", Paint(256, Place), "pixelsPerUnit: 128\n");
        yield return new GeneratedFile(Folder + "stage/dim.png", Paint(128, Dark), "pixelsPerUnit: 8\n");
        // Right after the background, so that shadows and actors lie on it.
        yield return File("stage/ground.mat", "shader: Sprite\nqueue: 1100\n");
        yield return File("stage/place.prefab", $$"""
            name: place
            at: [0, 0.01, 0]
            turn: [90, 0, 0]
            components: [{type: SpriteRenderer, sprite: {{Folder}}stage/place.png, materials: [{{Folder}}stage/ground.mat]}]
            """);
    }

    static GeneratedFile File(string path, string text) => new(Folder + path, text);
    static string Number(double value) => value.ToString("0.###", CultureInfo.InvariantCulture);

    static string Template(StageLayout layout)
    {
        var nodes = new StringBuilder();
        var summons = new StringBuilder();
        var huds = new StringBuilder();
        for (int i = 0; i < layout.places.Length; i++)
        {
            (double x, double z) = layout.places[i];
            bool isGiant = i == 7 && layout.name[0] == 'K';
            if (layout.map.Contains(i)) huds.Append(CultureInfo.InvariantCulture, $"                  - {{id: hud{i}, from: art/battle/hud/{(isGiant ? "boss" : i < 6 ? "actor" : "enemy")}.prefab}}\n");
            nodes.Append(Node("node" + i, i, x, z, "actors.Ostrel.Battle.BattleActorManager", layout.map.Contains(i), isGiant));
            // Beside its master and a step nearer to the foe.
            summons.Append(Node("summon" + i, i, x + (x > 0 ? -1.1 : 1.1), z + (i < 6 ? 0.9 : -0.9), null, false));
        }
        return $$"""
            name: {{layout.name}}
            components:
              - type: Ostrel.Battle.BattleComponentHub
                battleCamera: $camera.Camera
                BackGroundRoot: $background
                input: $root.Ostrel.Battle.BattleInput
                actorManager: $actors.Ostrel.Battle.BattleActorManager
                hudManager: $bars.Ostrel.Battle.BattleHudManager
                bubbleManager: $bubbles.Ostrel.Battle.BattleTalkingBubbleManager
                jumpoutManager: $jumps.Ostrel.Battle.BattleJumpoutManager
                fxManager: $effects.Ostrel.Battle.BattleFxManager
                weaponManager: $weapons.Ostrel.Battle.BattleWeaponManager
                outsideManager: $ultimates.Ostrel.Battle.BattleOutsideSkillManager
              - {type: Ostrel.Battle.BattleInput, hub: $root.Ostrel.Battle.BattleComponentHub}
              - {type: Animator, plan: art/skills/stage.animator}
            children:
              # The stage's animator moves it: shakes, and the rides before and after the battle.
              - name: View
                children:
                  - id: camera
                    name: Camera
                    at: [0, 19.27, -23.64]
                    turn: {{Down}}
                    components:
                      - {type: Camera, orthographic: true, orthographicSize: 6.4, clearFlags: Color, backgroundColor: "#1b1b3a", depth: 2, cullingMask: [Default, Ignore Raycast, Water, UI, Terrain]}
                      - {type: CameraBrain}
              # Brings the view near to those of the lower side whose skills ask for it.
              - id: ride
                name: Ride
                components:
                  - {type: Animator}
                  - {type: TimelineDirector, playOnStart: false, bindings: [{track: Way, to: $ride.Animator}, {track: View, to: $camera.CameraBrain}], references: [{name: way, to: $way.RigCamera}, {name: near, to: $near.RigCamera}]}
                  - {type: LayoutTimelineSwicher, FightCameraBrain: $camera.CameraBrain, fightCamera: $camera.Camera, listFollowCameraInfo: [{{string.Join(", ", Enumerable.Range(0, 6).Select(place => "{Position: " + place + ", FollowVirtualCamera: $near.RigCamera, SkillPre: art/skills/stage/ride.timeline, PreSmoothPath: $path.Spline}"))}}]}
                children:
                  - {id: path, name: path, components: [{type: Spline, points: [[0, 19.27, -23.64], [0, 19.27, -23.64]]}]}
                  - {id: way, name: way, turn: {{Down}}, components: [{type: RigCamera, enabled: false, path: $path.Spline, size: 4.6}]}
                  - {id: near, name: near, turn: {{Down}}, components: [{type: RigCamera, enabled: false, followOffset: [0, 19.9, -23.64], size: 4.2}]}
              - {id: background, name: Background, at: [0, -11.9, 16.08], turn: {{Down}}}
              - id: actors
                name: Actors
                components:
                  - {type: Ostrel.Battle.BattleActorManager, center: $center, nodeList: [{{string.Join(", ", layout.places.Select((_, i) => "$node" + i + ".Ostrel.Battle.BattleActorNode"))}}]}
                  - {type: Ostrel.Battle.BattleLayoutDescriptor, descriptor: {{Descriptor(layout.name)}}, nodeMap: [{{string.Join(", ", layout.map)}}]}
                children:
                  - {id: center, name: StageCenter}
                  {{Anchors(layout)}}
            {{nodes}}
              - id: weapons
                name: Weapons
                components:
                  - {type: Ostrel.Battle.BattleWeaponManager, leftWeapon: $weapon13.Ostrel.Battle.BattleActorNode, rightWeapon: $weapon14.Ostrel.Battle.BattleActorNode, nodeList: [{{string.Join(", ", layout.places.Select((_, i) => "$summon" + i + ".Ostrel.Battle.BattleActorNode"))}}]}
                children:
            {{summons}}{{Node("weapon13", 13, -2.4, 1.2, null, false)}}{{Node("weapon14", 14, 3.1, 3.6, null, false)}}
              - id: jumps
                name: Jumps
                components: [{type: Ostrel.Battle.BattleJumpoutManager, upper: {center: [0, 1.5, 3.2], extents: [3.2, 1.5, 2.4]}, lower: {center: [0, 1.5, -3.8], extents: [3.2, 1.5, 2.4]} }]
                children: [{name: Jump1}, {name: Jump2}]
              - {id: effects, name: Effects, components: [{type: Ostrel.Battle.BattleFxManager}]}
              - id: bars
                from: art/battle/hud/bars.prefab
                set: {$root.Canvas: {camera: $camera.Camera} }
                children:
            {{huds}}
              # Icons of buffs follow the actors' bars, so it has no rows for them.
              - {name: CanvasBuff, components: [{type: Canvas, mode: Camera, camera: $camera.Camera, distance: 4.8, sortingLayer: Hud, sortingOrder: 1}, {type: CanvasScaler, referenceSize: [720, 1280]}]}
              - {from: art/battle/hud/texts.prefab, set: {$root.Canvas: {camera: $camera.Camera} } }
              - {id: bubbles, from: art/battle/bubbles/layer.prefab, set: {$root.Canvas: {camera: $camera.Camera} } }
              - id: ultimates
                from: art/effects/prefabs/ultimates/screen.prefab
                set:
                  $root.Canvas: {mode: Camera, camera: $camera.Camera, distance: 3, overrideSorting: true, sortingLayer: HudLayer1, sortingOrder: 50}
                  $root.Ostrel.Battle.BattleOutsideSkillManager: {skillNamePrefabs: art/battle/banners/banners.asset, backgrounds: art/battle/banners/ribbons.asset}

            """;
    }

    /// <summary>"L_F2B1_F3_b" has "F2B1F3"; a boss's number is no row.</summary>
    static string Descriptor(string name)
    {
        string[] parts = name.Split('_');
        return char.IsDigit(parts[2][0]) ? parts[1] + "S3" : parts[1] + parts[2];
    }

    /// <summary>What attacks on a row and on a side aim at: the ground before them.</summary>
    static string Anchors(StageLayout layout)
    {
        var text = new List<string>();
        double Middle(int first, int count) => layout.places.Skip(first).Take(count).Average(place => place.z);
        for (int row = 0; row < 4; row++) text.Add($$"""- {id: row{{row}}, name: Row{{row}}, at: [0, 0, {{Number(Middle(row * 3, 3))}}]}""");
        for (int side = 0; side < 2; side++) text.Add($$"""- {id: area{{side}}, name: Area{{side}}, at: [0, 0, {{Number(Middle(side * 6, 6))}}]}""");
        return string.Join("\n      ", text);
    }

    /// <param name="isMarked">Somebody can stand here: it has a ring on the ground, and bars.</param>
    static string Node(string id, int position, double x, double z, string manager, bool isMarked, bool isGiant = false)
    {
        bool upper = position is >= 6 and not 13;
        int order = Math.Min(position, 11);
        // Upright pictures face the camera, whichever way their node looks.
        string tilt = upper ? "-38, 180" : "38, 0";
        string color = upper ? "#ff5a5a" : "#4ab4ff";
        string bars = manager is null || !isMarked ? "" : $"Hud: $hud{position}.Ostrel.Battle.BattleHud{(isGiant ? "Boss" : "")}, ";
        // Bubbles open towards the middle of the screen.
        string corner = isGiant ? "BottomLeft" : x > 1 ? "TopLeft" : "TopRight";
        // Weapons have no model of their own; whoever uses them shows this.
        string machine = position >= 13 ? "{name: machine, active: false, turn: [0, 20, 0], children: [{name: barrel, from: art/gun.prefab, at: [0, 0.7, 0], turn: [-25, 0, 0], scale: [2.6, 2.6, 2.6]}, {name: left, components: [{type: MeshRenderer, mesh: art/wheel.mesh, materials: [art/white.mat]}], at: [-0.5, 0.45, 0], scale: [1.4, 1.4, 1.4]}, {name: right, components: [{type: MeshRenderer, mesh: art/wheel.mesh, materials: [art/white.mat]}], at: [0.5, 0.45, 0], scale: [1.4, 1.4, 1.4]}]}, " : "";
        string marked = isMarked ? $$"""{from: {{Folder}}stage/place.prefab, set: {$root.SpriteRenderer: {color: "{{color}}"} } }, """ : "";
        return $$"""
                  - id: {{id}}
                    name: {{id}}
                    at: [{{Number(x)}}, 0, {{Number(z)}}]
                    turn: [0, {{(upper ? 180 : 0)}}, 0]
                    components:
                      - {type: Ostrel.Battle.BattleActorNode, {{(manager is null ? "" : "manager: $" + manager + ", ")}}{{bars}}bubbleStyle: {{corner}}, order: {{order}}, torward: [0, 0, {{(upper ? -1 : 1)}}], row: $row{{order / 3}}, area: $area{{order / 6}}, Frame: ${{id}}frame }
                      - {type: TimelineDirector, playOnStart: false}
                      - {type: SoundSource, playOnStart: false}
                      - {type: BoxCollider, center: [0, 1.1, 0], size: [1.8, 2.2, 1.2], isTrigger: true}
                    children: [{{marked}}{{machine}}{id: {{id}}frame, name: Frame, active: false, at: [0, 1.2, 0], turn: [{{tilt}}, 0], scale: [2.4, 3, 1], components: [{type: MeshRenderer, mesh: art/shapes/quad.mesh, materials: [art/white.mat], shadowCasting: Off}]}]

            """;
    }

    static byte[] Paint(int size, Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size, size));
        paint(surface.Canvas);
        using SKImage image = surface.Snapshot();
        using SKData data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>A soft light on the ground with a thin ring.</summary>
    static void Place(SKCanvas canvas)
    {
        using var glow = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 118, [SKColors.White.WithAlpha(30), SKColors.White.WithAlpha(70), SKColors.White.WithAlpha(0)], [0, 0.82f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(128, 128, 118, glow);
        using var ring = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5, Color = SKColors.White.WithAlpha(170) };
        canvas.DrawCircle(128, 128, 98, ring);
    }

    /// <summary>Darkest at the edges, so that the eye goes to the middle.</summary>
    static void Dark(SKCanvas canvas)
    {
        using var dark = new SKPaint { Shader = SKShader.CreateRadialGradient(new(64, 64), 64, [SKColors.White.WithAlpha(215), SKColors.White], [0.15f, 0.8f], SKShaderTileMode.Clamp) };
        canvas.DrawRect(0, 0, 128, 128, dark);
    }
}
