/*
 * Builds a fighter as text: motion clips, an animator plan, meshes for clothes and skin, and the
 * prefab that ties them together. Make starts from one skeleton, writes the clips for it, then the
 * plan, the meshes and the template. Clothes and Bare each set out from a fresh skeleton of the
 * same shape, because the template binds their meshes to one list of bones. Files refer to each
 * other by name and parts of the prefab by id, so a name changed in one place must change wherever
 * it is used.
 */
using Engine;

namespace Art;

/// <summary>The fighters: round heads with a swirl of paint for hair, a spray gun in both hands, and what peeps out of a puddle.</summary>
sealed class PaintFighters : Generator
{
    const string Folder = "riveradazo/zorareve/fighter/", Look = "riveradazo/zorareve/look/", Ink = "#2a1c33", Skin = "#ffc79a #ffdcb8";

    /// <summary>
    /// Multiplied into x, the sign mirrors a shape: the leg joints come to -0.1 and 0.1.
    /// </summary>
    static readonly int[] sides = [-1, 1];
    static string Side(int s) => s < 0 ? "_left" : "_right";

    /// <summary>Legs of a stride; the arms hold the gun.</summary>
    static string Step(double left, double right, double up) => FormattableString.Invariant($"leg_left {left} 0 0; leg_right {right} 0 0; hips+ 0 {up} 0; hips 6 0 0; head -4 0 0");

    /// <summary>
    /// From 0.05 below to 0.26 above, a jump covers 0.31. Neither pose sets the turn of the hips,
    /// so celebrate2 can put its own in front.
    /// </summary>
    const string Up = "hips+ 0 0.26 0; sleeve_left -70 0 -110; sleeve_right -70 0 110; leg_left 14 0 -22; leg_right 14 0 22; head -12 0 0", Down = "hips+ 0 -0.05 0; sleeve_left -40 0 -60; sleeve_right -40 0 60; leg_left -20 0 0; leg_right -20 0 0";

    /// <summary>
    /// Each motion ends in the pose it began with, so a repeat shows no jerk. The stride swaps the
    /// legs at 0.2 and is whole at 0.4, with the hips 0.07 higher in between. In celebrate2 the
    /// hips reach 360 degrees at 0.6 and hold it, which looks the same as the 0 at the start.
    /// </summary>
    static readonly Motion[] motions =
    [
        new("stand", true, (0, ""), (0.5, "hips+ 0 -0.025 0; head 3 0 0"), (1, "")),
        new("run", true, (0, Step(-55, 45, 0)), (0.1, Step(-5, 5, 0.07)), (0.2, Step(45, -55, 0)), (0.3, Step(5, -5, 0.07)), (0.4, Step(-55, 45, 0))),
        new("celebrate1", true, (0, Down), (0.2, Up), (0.42, Down), (0.5, Down)),
        new("celebrate2", true, (0, "hips 0 0 0; " + Up), (0.2, "hips 0 120 0; " + Down), (0.4, "hips 0 240 0; " + Up), (0.6, "hips 0 360 0; " + Down), (0.8, "hips 0 360 0; " + Up)),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        Figure bones = Skeleton();
        // The names of the motions become file names, and the plan below asks for exactly these.
        foreach ((string name, string text) in ClipText.Write(bones, "", motions)) yield return File(name + ".anim", text);
        // Speed, which AIController sets, switches between standing and running; at exactly 0.1
        // neither condition holds and the state stays. No transition leads into or out of the
        // celebrations, so Speed cannot start or end them.
        yield return File("fighter.animator", $$"""
            parameters: {Speed: 0.0}
            layers:
              - name: Base
                states:
                  - {name: Stand, clip: {{Folder}}stand.anim, to: [{state: Run, when: [Speed > 0.1], fade: 0.1}]}
                  - {name: Run, clip: {{Folder}}run.anim, to: [{state: Stand, when: [Speed < 0.1], fade: 0.15}]}
                  - {name: Celebrate1, clip: {{Folder}}celebrate1.anim}
                  - {name: Celebrate2, clip: {{Folder}}celebrate2.anim}
            """);
        for (int i = 0; i < Outfits; i++) yield return File("outfit" + i + ".mesh", Clothes(i).Mesh());
        yield return File("skin.mesh", Bare().Mesh());
        yield return File("character.prefab", Template(bones));
    }

    /// <summary>
    /// Make and Template both count up to this, so the list of outfits matches the meshes written.
    /// Clothes draws every kind above 1 as the bear, so a fourth outfit needs its own branch there.
    /// </summary>
    const int Outfits = 3;

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <summary>
    /// Places are measured from the ground, not from the parent: a leg's joint is at 0.32, where
    /// its limb begins. The order of bones here is also the order in which Template lists them.
    /// </summary>
    static Figure Skeleton()
    {
        var f = new Figure();
        f.Bone("hips", "", 0, 0.34, 0);
        f.Bone("head", "hips", 0, 0.72, 0);
        foreach (int s in sides)
        {
            f.Bone("sleeve" + Side(s), "hips", 0.2 * s, 0.62, 0);
            f.Bone("leg" + Side(s), "hips", 0.1 * s, 0.32, 0);
        }
        return f;
    }

    /// <summary>White, so that they take the team's colour.</summary>
    static Figure Clothes(int kind)
    {
        Figure f = Skeleton();
        const string cloth = "#d8d8d8 #ffffff", trim = "#ffffff";
        // The last number of each point is the thickness: the body widens from 0.15 to 0.19 and
        // narrows to 0.1 at the neck.
        f.Limb("hips", cloth, [[0, 0.26, 0, 0.15], [0, 0.4, 0, 0.19], [0, 0.6, 0, 0.17], [0, 0.7, 0, 0.1]], count: 16);
        foreach (int s in sides)
        {
            f.Limb("leg" + Side(s), cloth, [[0.1 * s, 0.32, 0, 0.1], [0.11 * s, 0.14, 0, 0.095]], count: 10);
            // Down to where the hands hold the gun.
            f.Limb("sleeve" + Side(s), cloth, [[0.17 * s, 0.62, 0, 0.085], [0.25 * s, 0.5, 0.08, 0.075], [0.2 * s, 0.46, 0.2, 0.07]], count: 10);
        }
        if (kind == 0)
        {
            // A hood with a brim.
            f.Ball("head", [0, 1.04, -0.06], [0.66, 0.56, 0.6], cloth, [-14, 0, 0], count: 20);
        }
        else if (kind == 1)
        {
            // A cap and a scarf.
            f.Ball("head", [0, 1.13, -0.03], [0.62, 0.36, 0.6], cloth, count: 20);
            f.Ball("head", [0, 1.11, 0.26], [0.42, 0.07, 0.3], trim, [10, 0, 0], count: 14);
            // The last point repeats the first, which closes the scarf into a ring.
            f.Limb("hips", trim, [[-0.15, 0.69, 0, 0.06], [0, 0.68, 0.13, 0.06], [0.15, 0.69, 0, 0.06], [0, 0.7, -0.13, 0.06], [-0.15, 0.69, 0, 0.06]], count: 8);
        }
        else
        {
            // Ears of a bear.
            f.Ball("head", [0, 1.05, -0.05], [0.64, 0.54, 0.6], cloth, [-10, 0, 0], count: 20);
            foreach (int s in sides) f.Ball("head", [0.24 * s, 1.27, -0.04], [0.2, 0.2, 0.12], trim, count: 12);
        }
        return f;
    }

    static Figure Bare()
    {
        Figure f = Skeleton();
        // Before its tilt the hood of outfit 0 reaches 0.24 forward (-0.06 + 0.3), the head 0.29
        // (0.02 + 0.27), so the face stays uncovered.
        f.Ball("head", [0, 0.98, 0.02], [0.56, 0.54, 0.54], Skin, count: 20);
        foreach (int s in sides)
        {
            // Hands belong to the sleeve bones, so they follow the arms when a celebration throws
            // them up.
            f.Ball("sleeve" + Side(s), [0.16 * s, 0.45, 0.26], [0.14, 0.14, 0.14], Skin, count: 10);
            // Shoes are part of the skin mesh and use its material, so they don't change with the
            // outfit.
            f.Ball("leg" + Side(s), [0.115 * s, 0.06, 0.05], [0.2, 0.14, 0.3], "#ffffff", count: 12);
        }
        return f;
    }

    /// <summary>A mesh of single shapes on a bone, which is their origin.</summary>
    static string Part(string id, string name, string mesh, string material, string more = "") =>
        $"{{id: {id}, name: {name}{more}, components: [{{type: MeshRenderer, mesh: {Folder}{mesh}.mesh, materials: [{Look}{material}.mat]}}]}}";

    static string Template(Figure figure)
    {
        // The indent puts the bones beside clothes and skin, as children of the figure. The raw
        // string below doesn't indent inserted lines, so moving the figure to another depth means
        // changing this too.
        string tree = figure.Tree("", "              ");
        // Both faces hang under one node, which refers to them by id; the hurt one starts hidden.
        tree = Hang(tree, "head", Part("hair", "paint", "hair", "body"), "{id: faces, name: face, components: [{type: ZorarEve.CharacterFace, face: [$calm, $hurt]}], children: [" + Part("calm", "calm", "calm", "skin") + ", " + Part("hurt", "hurt", "hurt", "skin", ", active: false") + "]}");
        // The offset counts from the hips bone: 0.34 + 0.14 puts the gun at 0.48, close to the
        // hands at 0.45. On the hips it keeps its place when the arms move.
        tree = Hang(tree, "hips", Part("gun", "gun", "gun", "skin", ", at: [0, 0.14, 0.22]"));
        string bones = string.Join(", ", figure.Bones.Select(b => "$" + b.name)), outfits = string.Join(", ", Enumerable.Range(0, Outfits).Select(i => Folder + "outfit" + i + ".mesh"));
        return $$"""
            name: Character
            layer: L14
            components:
              - {type: Body, freeze: [Rotation]}
              # What is left of a diver.
              - {type: CapsuleCollider, radius: 0.2, height: 0.4, center: [0, 0.2, 0], friction: 0}
              - type: ZorarEve.CharacterFireController
                weapon: $gun
                _particleSystem: $spray.ParticleSystem
                modelNormal: $normal
                modelHide: $hide
                model: $model
                characterRenderer: $clothes.SkinnedMeshRenderer
                particalList: [$spray.ParticleSystem, $puddle.MeshRenderer]
                waterInHead: $hair.MeshRenderer
                characterUi: $label.ZorarEve.CharacterUI
                characterFace: $faces.ZorarEve.CharacterFace
                characterResurfacing: $clothes.ZorarEve.CharacterResurfacing
            children:
              - id: model
                name: model
                children:
                  - id: normal
                    name: standing
                    layer: L14
                    components: [{type: CapsuleCollider, radius: 0.3, height: 1.3, center: [0, 0.65, 0], friction: 0}]
                    children:
                      - {name: shadow, at: [0, 0.02, 0], turn: [90, 0, 0], scale: [0.95, 0.95, 0.95], components: [{type: MeshRenderer, mesh: art/shapes/quad.mesh, materials: [{{Look}}shadow.mat]}]}
                      - name: figure
                        components: [{type: Animator, plan: {{Folder}}fighter.animator}]
                        children:
                          - {id: clothes, name: clothes, components: [{type: SkinnedMeshRenderer, mesh: {{Folder}}outfit0.mesh, materials: [{{Look}}clothes.mat], rootBone: $hips, bones: [{{bones}}]}, {type: ZorarEve.CharacterResurfacing, closeList: [{{outfits}}]}]}
                          - {name: skin, components: [{type: SkinnedMeshRenderer, mesh: {{Folder}}skin.mesh, materials: [{{Look}}skin.mat], rootBone: $hips, bones: [{{bones}}]}]}
            {{tree.TrimEnd()}}
                  - id: hide
                    name: diving
                    active: false
                    children:
                      - {{Part("puddle", "puddle", "puddle", "wet")}}
                      - {{Part("peep", "eyes", "peep", "skin")}}
                  - id: spray
                    name: spray
                    at: [0, 0.5, 0.28]
                    turn: [4, 0, 0]
                    components:
                      - {type: ParticleSystem, seed: 11, playOnStart: false, inWorld: true, rate: 42, lifetime: [0.9, 0.9], speed: [6, 7.2], size: [0.1, 0.24], gravity: 1, angle: 6, radius: 0.03, look: Mesh, mesh: art/shapes/sphere.mesh, materials: [{{Look}}wet.mat], solidLayers: [L12, L13, L14]}
                      - {type: ZorarEve.ParticlePainter, brush: {splatTexture: riveradazo/zorareve/splats.png, splatsX: 2, splatsY: 2, splatScale: 1, splatRandomScaleMin: 0.8, splatRandomScaleMax: 1.35} }
                      - {type: ZorarEve.SprayEffectOnParticleCollision}
              - id: label
                name: label
                at: [0, 1.75, 0]
                from: {{Folder}}label.prefab
            """;
    }

    /// <summary>Puts more children on a bone.</summary>
    static string Hang(string tree, string bone, params string[] children)
    {
        // The line break after the name keeps a longer id that begins alike from matching, and
        // also the inline parts, where a comma follows.
        int at = tree.IndexOf("id: " + bone + "\n", StringComparison.Ordinal), start = tree.LastIndexOf('\n', at) + 1;
        // The count includes the dash before the id, so the indent lines up with the keys of the
        // bone and not with its dash.
        string indent = new(' ', at - start);
        // Takes the first place given after the id, so each bone must have its own; otherwise the
        // children would land on the next one.
        int end = tree.IndexOf('\n', tree.IndexOf("at: ", at, StringComparison.Ordinal)) + 1;
        string head = indent + "children:\n", added = string.Concat(children.Select(child => indent + "  - " + child + "\n"));
        // A bone that already has children, as the hips do, gets the new ones in front under the
        // same key, since a second key would clash. One without, as the head, gets the key as
        // well.
        return tree[end..].StartsWith(head, StringComparison.Ordinal) ? tree.Insert(end + head.Length, added) : tree.Insert(end, head + added);
    }
}
