using System.Globalization;
using System.Text;
using Engine;
using static System.FormattableString;

namespace Art;

/// <summary>
/// A boxer of the brawler: parts with muscles that hold him up, and a soft skin over them. He stands on y 0 and looks along z.
/// </summary>
/// <param name="weight">Of all parts, as a share of an ordinary boxer's.</param>
sealed class DrawPunchBody(string layer, double weight = 1)
{
    const double HipHeight = 1.45;

    /// <summary>Muscles of the hips, which also set him upright again when he lies there, and of the limbs.</summary>
    const double Upright = 14, Limb = 4;

    /// <param name="id">In the template.</param>
    /// <param name="at">In the whole figure.</param>
    /// <param name="shape">Its collider, seen from there.</param>
    /// <param name="strength">Of its muscle.</param>
    /// <param name="rest">The pose it stands in: x, y and z beside a w of 1.</param>
    /// <param name="axes">Those of its joint, in degrees.</param>
    sealed record Part(string id, string name, string parent, double[] at, string shape, double mass, double strength, string rest = "0, 0, 0", string axes = "0, 0, 0");

    static IEnumerable<Part> Parts()
    {
        yield return new("hips", "APR_Root", "", [0, HipHeight, 0], "BoxCollider, size: [0.8, 0.5, 0.55]", 9, Upright);
        yield return new("chest", "APR_Body", "hips", [0, 1.7, 0], "CapsuleCollider, radius: 0.46, height: 1.2, center: [0, 0.5, 0]", 9, 3, "-0.05, 0, 0");
        yield return new("head", "APR_Head", "chest", [0, 2.75, 0], "SphereCollider, radius: 0.62, center: [0, 0.55, 0]", 3, Limb);
        foreach ((string side, string name, int s) in new[] { ("right", "Right", 1), ("left", "Left", -1) })
        {
            (bool isLeft, string axes) = (s < 0, s < 0 ? "0, 180, 0" : "180, 0, 0");
            yield return new("arm" + side, "APR_Upper" + name + "Arm", "chest", [0.56 * s, 2.5, 0], Invariant($"CapsuleCollider, radius: 0.17, height: 0.7, center: [{0.08 * s}, -0.26, 0]"), 1.6, Limb, isLeft ? "-0.4, -0.25, 0" : "0.4, -0.25, 0", axes);
            yield return new("forearm" + side, "APR_Lower" + name + "Arm", "arm" + side, [0.72 * s, 1.98, 0], "CapsuleCollider, radius: 0.16, height: 0.6, center: [0, -0.24, 0]", 1.4, Limb, isLeft ? "-0.85, -0.15, 0" : "0.85, -0.15, 0", axes);
            yield return new("hand" + side, "APR_" + name + "Hand", "forearm" + side, [0.74 * s, 1.5, 0], "", 1.4, Limb, "0, 0, 0", axes);
        }
        foreach ((string side, string name, int s) in new[] { ("right", "Right", 1), ("left", "Left", -1) })
        {
            yield return new("thigh" + side, "APR_Upper" + name + "Leg", "hips", [0.27 * s, 1.35, 0], "CapsuleCollider, radius: 0.2, height: 0.66, center: [0, -0.26, 0]", 3, Limb);
            yield return new("shin" + side, "APR_Lower" + name + "Leg", "thigh" + side, [0.29 * s, 0.82, 0], "CapsuleCollider, radius: 0.17, height: 0.6, center: [0, -0.24, 0]", 2.5, Limb);
            yield return new("foot" + side, "APR_" + name + "Foot", "shin" + side, [0.3 * s, 0.28, 0], "BoxCollider, size: [0.36, 0.24, 0.78], center: [0, -0.16, 0.12]", 2.5, Limb);
        }
    }

    /// <summary>What hangs on a part besides those above: templates of their own, written for a list of children.</summary>
    public readonly Dictionary<string, string> children = new();

    /// <summary>Components of the whole boxer, below his own controller.</summary>
    public string components = "";

    /// <summary>Mass of a hand, which carries the whole boxer along when it is thrown, and how soon he stops.</summary>
    public double fist = 1.4, drag = 0.3;

    /// <summary>Fields of his controller that differ.</summary>
    public string controller = "";

    public static void AddBones(Figure figure)
    {
        foreach (Part part in Parts()) figure.Bone(part.id, part.parent, part.at[0], part.at[1], part.at[2]);
    }

    static readonly string[] fields =
        ["hips", "chest", "head", "armright", "forearmright", "armleft", "forearmleft", "thighright", "shinright", "thighleft", "shinleft", "footright", "footleft"];

    static readonly string[] names =
        ["Root", "Body", "Head", "UpperRightArm", "LowerRightArm", "UpperLeftArm", "LowerLeftArm", "UpperRightLeg", "LowerRightLeg", "UpperLeftLeg", "LowerLeftLeg", "RightFoot", "LeftFoot"];

    /// <param name="skin">Mesh and materials.</param>
    public string Template(string name, string skin, double barWidth = 2)
    {
        var text = new StringBuilder($"name: {name}\nlayer: {layer}\ncomponents:\n  - type: DrawPunchEnter.APRController\n    useControls: false\n    thisPlayerLayer: {layer}\n");
        foreach ((string field, string id) in names.Zip(fields)) text.Append($"    {field}: ${id}\n");
        text.Append("    RightHand: $handright.Body\n    LeftHand: $handleft.Body\n    COMP: $comp.Transform\n    GrabRight: $handright.DrawPunchEnter.HandContact\n    GrabLeft: $handleft.DrawPunchEnter.HandContact\n");
        text.Append("    SoundSource: $root.SoundSource\n    Impacts: [sound/hit.wav]\n    Hits: [riveradazo/drawpunch/thud.wav]\n").Append(controller).Append("  - {type: SoundSource, playOnStart: false, volume: 0.5}\n  - {type: DrawPunchEnter.Faces, calm: $calm, hurt: $hurt}\n").Append(components);
        text.Append(Invariant($$"""
            children:
              - {id: comp, name: COMP}
              - name: Root
                layer: {{layer}}
                children:
                  - {id: skin, name: body01, components: [{type: SkinnedMeshRenderer, {{skin}}, rootBone: $hips, bones: [{{string.Join(", ", Parts().Select(p => "$" + p.id))}}]}]}
                  - {from: riveradazo/drawpunch/roles/blood.prefab, at: [0, 4.6, 0], size: [{{barWidth * 100}}, 26]{{(layer == "L13" ? ", set: {$fill.Image: {color: \"#6be04f\"}}" : "")}}}
                  - name: Bip001
                    at: [0, {{HipHeight}}, 0]
                    layer: {{layer}}
                    children:

            """));
        Write(Parts().First(), "          ", text);
        return text.ToString();
    }

    /// <summary>Where his muscle will hold the part: he stands ready from the start.</summary>
    static string Turn(Part part)
    {
        Vector3 read(string text) => text.Split(", ").Select(v => float.Parse(v, CultureInfo.InvariantCulture)).ToArray() is var v ? new Vector3(v[0], v[1], v[2]) : default;
        (Vector3 rest, Rotation frame) = (read(part.rest), Rotation.Euler(read(part.axes)));
        return Figure.Text((frame * Rotation.Inverse(new Rotation(rest.x, rest.y, rest.z, 1)) * Rotation.Inverse(frame)).eulerAngles);
    }

    void Write(Part part, string indent, StringBuilder text)
    {
        Part[] all = [.. Parts()];
        Part parent = all.FirstOrDefault(p => p.id == part.parent);
        double[] at = parent is null ? [0, 0, 0] : [part.at[0] - parent.at[0], part.at[1] - parent.at[1], part.at[2] - parent.at[2]];
        text.Append($"{indent}- id: {part.id}\n{indent}  name: {part.name}\n{indent}  layer: {layer}\n{indent}  tag: CanBeGrabbed\n{indent}  at: {Figure.Text(at)}\n{indent}  turn: {Turn(part)}\n{indent}  components:\n");
        if (part.shape.Length > 0) text.Append($"{indent}    - {{type: {part.shape}, friction: {(part.id.StartsWith("foot", StringComparison.Ordinal) ? "0.7" : "0.3")}}}\n");
        // Arms hold up what they carry, however heavy it is. The player's fist flies so fast that it would get behind the ropes, and hold him there.
        text.Append(Invariant($"{indent}    - {{type: Body, mass: {(part.id.StartsWith("hand", StringComparison.Ordinal) ? fist : part.mass) * weight}, drag: {drag}, angularDrag: 1{(part.id.Contains("arm") || part.id.Contains("hand") ? ", useGravity: false" : "")}{(part.id.StartsWith("hand", StringComparison.Ordinal) && layer == "L13" ? ", continuous: true" : "")}}}\n"));
        text.Append(Invariant($"{indent}    - {{type: DrivenJoint, spring: {(parent is null ? 5000 : 500) * part.strength * weight}, damper: 0{(parent is null ? ", holdsPlace: false" : $", connectedBody: ${parent.id}.Body")}}}\n"));
        text.Append($"{indent}    - {{type: DrawPunchEnter.Muscle, rest: [{part.rest}], strength: {Figure.Text(part.strength * weight)}, axes: [{part.axes}]}}\n");
        if (part.id.StartsWith("hand", StringComparison.Ordinal)) text.Append($"{indent}    - {{type: DrawPunchEnter.HandContact, APR_Player: $root.DrawPunchEnter.APRController{(part.id == "handleft" ? ", Left: true" : "")}}}\n");
        if (part.id.StartsWith("foot", StringComparison.Ordinal)) text.Append($"{indent}    - {{type: DrawPunchEnter.FeetContact, APR_Player: $root.DrawPunchEnter.APRController}}\n");
        if (part.id is "head" or "chest") text.Append($"{indent}    - {{type: DrawPunchEnter.ImpactContact, APR_Player: $root.DrawPunchEnter.APRController}}\n");

        text.Append(indent).Append("  children:\n");
        if (part.id == "head")
            foreach ((string id, string mesh, string state) in new[] { ("calm", layer == "L13" ? "glad" : "angry", ""), ("hurt", "hurt", ", active: false") })
                text.Append($"{indent}    - {{id: {id}, name: {id}, at: [0, -2.75, 0]{state}, components: [{{type: MeshRenderer, mesh: riveradazo/drawpunch/roles/{mesh}.mesh, materials: [riveradazo/drawpunch/roles/detail.mat]}}]}}\n");
        if (children.TryGetValue(part.id, out string more)) foreach (string line in more.TrimEnd('\n').Split('\n')) text.Append(indent).Append("    ").Append(line).Append('\n');
        if (part.id.StartsWith("hand", StringComparison.Ordinal))
        {
            text.Append($"{indent}    - name: Bip001 {(part.id == "handright" ? "R" : "L")} Hand\n{indent}      layer: {layer}\n{indent}      children:\n");
            text.Append($"{indent}        - {{id: glove{part.id[4..]}, from: riveradazo/drawpunch/roles/glove{(layer == "L13" ? "" : "enemy")}.prefab, name: boxing, layer: {layer}}}\n");
        }
        // A step between, which nothing moves.
        bool hasPelvis = part.id == "hips";
        if (hasPelvis) text.Append($"{indent}    - name: Bip001 Pelvis\n{indent}      layer: {layer}\n{indent}      children:\n");
        foreach (Part child in all.Where(p => p.parent == part.id)) Write(child, indent + (hasPelvis ? "        " : "    "), text);
        if (text.ToString().EndsWith("  children:\n", StringComparison.Ordinal)) text.Length -= indent.Length + "  children:\n".Length;
    }
}
