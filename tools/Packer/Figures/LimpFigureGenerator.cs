/*
 * Writes one prefab in which a figure's parts carry colliders, bodies and joints. Bones lists the
 * parts as a flat table that names parents, and Make hands it to Write, which nests it by calling
 * itself for each bone's children. An empty shape or joint in the table leaves out the matching
 * components. Numbers are formatted with Invariant, so the text does not depend on the machine's
 * language.
 */
using System.Text;
using static System.FormattableString;

namespace Packer.Figures;

/// <summary>The figure of the art kit with bodies and joints, so that it can fall: art/limpfigure.prefab. All clips for the other one fit it.</summary>
sealed class LimpFigureGenerator : Generator
{
    /// <param name="name">The same as in the kit's figure.</param>
    /// <param name="at">Below its parent.</param>
    /// <param name="turn">Degrees about z.</param>
    /// <param name="colors">Hues of its mesh, part by part.</param>
    /// <param name="shape">Its collider.</param>
    /// <param name="mass">In kilograms.</param>
    /// <param name="joint">Where it points and how far it gives; empty for one that is free.</param>
    sealed record Bone(string name, string parent, string at, int turn, string mesh, string colors, string shape, float mass, string joint = "");

    /// <summary>
    /// Parents are found by name, and siblings are written in the order given here. The masses add
    /// up to 43.
    /// </summary>
    static IEnumerable<Bone> Bones()
    {
        // As the root it has no joint, for there is no parent body to connect to.
        yield return new("hips", "", "[0, 0.62, 0]", 0, "hips", "blue", "BoxCollider, size: [0.38, 0.24, 0.26]", 8);
        yield return new("chest", "hips", "[0, 0.1, 0]", 0, "chest", "orange", "BoxCollider, size: [0.4, 0.36, 0.28], center: [0, 0.2, 0]", 10, "axis: [0, 1, 0], swing: 30");
        yield return new("head", "chest", "[0, 0.38, 0]", 0, "head", "brown, orange-light, white", "SphereCollider, radius: 0.32, center: [0, 0.33, 0]", 4, "axis: [0, 1, 0], swing: 35, leastTwist: -40, mostTwist: 40");
        foreach ((string side, int way) in new[] { ("left", -1), ("right", 1) })
        {
            // Without Invariant, a culture with decimal commas would write -0,23 and make four
            // numbers of three. The mirrored turn is -18 on the left and 18 on the right.
            yield return new("arm_" + side, "chest", Invariant($"[{way * 0.23f}, 0.33, 0]"), way * 18, "arm", "orange", "CapsuleCollider, radius: 0.07, height: 0.26, center: [0, -0.1, 0]", 2, "axis: [0, -1, 0], swing: 85, leastTwist: -50, mostTwist: 50");
            yield return new("forearm_" + side, "arm_" + side, "[0, -0.2, 0]", 0, "forearm", "orange-light", "CapsuleCollider, radius: 0.065, height: 0.3, center: [0, -0.12, 0]", 1.5f, "axis: [0, -1, 0], swing: 70");
            // With no shape and no joint it gets neither collider nor body and simply follows the
            // forearm as its child; the mass of 0 is not written. The foot is treated likewise.
            yield return new("hand_" + side, "forearm_" + side, "[0, -0.18, 0]", 0, "hand", "orange-light", "", 0);
            yield return new("leg_" + side, "hips", Invariant($"[{way * 0.11f}, -0.04, 0]"), 0, "leg", "blue", "CapsuleCollider, radius: 0.09, height: 0.32, center: [0, -0.13, 0]", 4, "axis: [0, -1, 0], swing: 65");
            yield return new("shin_" + side, "leg_" + side, "[0, -0.25, 0]", 0, "shin", "blue", "CapsuleCollider, radius: 0.085, height: 0.34, center: [0, -0.15, 0.02]", 3, "axis: [0, -1, 0], swing: 50");
            yield return new("foot_" + side, "shin_" + side, "[0, -0.25, 0]", 0, "foot", "ink", "", 0);
        }
    }

    public override IEnumerable<GeneratedFile> Make()
    {
        // Held in an array because Write searches the whole table again for every bone.
        Bone[] bones = [.. Bones()];
        var text = new StringBuilder("name: Figure\ncomponents: [{type: LimpFigure}]\nchildren:\n");
        Write(bones, "", "  ", text);
        yield return new GeneratedFile("art/limpfigure.prefab", text.ToString());
    }

    static void Write(Bone[] bones, string parent, string indent, StringBuilder text)
    {
        // Starts from the empty parent, which finds the hips. A bone whose parent's name is
        // misspelt is matched by no call and drops out without an error.
        foreach (Bone bone in bones.Where(b => b.parent == parent))
        {
            text.Append(Invariant($"{indent}- id: {bone.name}\n{indent}  name: {bone.name}\n{indent}  at: {bone.at}\n{indent}  turn: [0, 0, {bone.turn}]\n{indent}  components:\n"));
            // One material for each colour, in order: the head's three become art/brown.mat,
            // art/orange-light.mat and art/white.mat.
            text.Append(Invariant($"{indent}    - {{type: MeshRenderer, mesh: art/figure/{bone.mesh}.mesh, materials: [{string.Join(", ", bone.colors.Split(", ").Select(c => "art/" + c + ".mat"))}]}}\n"));
            // Collider and body come together, and the body starts out kinematic.
            if (bone.shape.Length > 0) text.Append(Invariant($"{indent}    - {{type: {bone.shape}}}\n{indent}    - {{type: Body, mass: {bone.mass}, angularDrag: 1, isKinematic: true}}\n"));
            // Yields, for instance, $chest.Body, so a bone with a joint needs a parent that has a
            // shape, as no other gets a Body.
            if (bone.joint.Length > 0) text.Append(Invariant($"{indent}    - {{type: RagdollJoint, connectedBody: ${parent}.Body, {bone.joint}}}\n"));
            // Keeps a bone without children from getting an empty children key.
            if (!bones.Any(b => b.parent == bone.name)) continue;
            text.Append(indent + "  children:\n");
            // Four more spaces per level: the hips stand at 2, the chest at 6, the head at 10.
            Write(bones, bone.name, indent + "    ", text);
        }
    }
}
