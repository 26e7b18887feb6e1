/*
 * Writes the prefabs of the crate and the screen as text, each with a collider, a BrokenBehaviour
 * and one child for every stage of damage. Make has Fence or Screen build each stage out of Piece
 * lines, and Thing wraps them and lists the stages from whole to most broken. Indentation carries
 * the structure: Piece starts with six spaces because it hangs below the "children:" that Thing
 * writes with four.
 */
using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>What stands in the way of the knives: each stage is made of pieces, which fly apart in the end.</summary>
sealed class NinjaThings : Generator
{
    const string Folder = NinjaLevels.Battle + "thing/";

    public override IEnumerable<GeneratedFile> Make()
    {
        // The collider's centre is at half its height (1.66 / 2 = 0.83), so its foot is on the
        // ground.
        yield return Thing("crate", "[2.1, 1.66, 0.3]", "[0, 0.83, 0]", Fence(0), Fence(1), Fence(2));
        yield return Thing("screen", "[2.4, 2.9, 0.2]", "[0, 1.45, 0]", Screen(false), Screen(true));
    }

    /// <summary>
    /// The ids stage0, stage1 and so on and the references "$stage0" come from the same array, so
    /// they match for any number of stages. The blank line that ends the first text gives the line
    /// break after "children:".
    /// </summary>
    static GeneratedFile Thing(string name, string size, string center, params string[] stages) => new(Folder + name + ".prefab", $$"""
        name: {{name}}
        layer: L15
        components:
          - {type: BoxCollider, size: {{size}}, center: {{center}}}
          - {type: ZizedOzoziru.QoppGame.BrokenBehaviour, hitEffectName: Battle/HitEffect/Hit_Barrel, explosionEffectName: Battle/HitEffect/Burst, ExplosionForce: 260, ExplosionRadius: 4, UpwardsModifier: 0.6, transformList: [{{string.Join(", ", stages.Select((_, i) => "$stage" + i))}}]}
        children:

        """ + string.Concat(stages.Select((pieces, i) => $"  - id: stage{i}\n    name: stage{i}\n    layer: L15\n    children:\n{pieces}")));

    /// <param name="turn">Around z.</param>
    static string Piece(string color, double x, double y, double z, double wide, double high, double deep, double turn = 0) => Invariant(
        $"      - {{name: piece, layer: L15, at: [{x}, {y}, {z}], turn: [0, 0, {turn}], scale: [{wide}, {high}, {deep}], components: [{{type: MeshRenderer, mesh: art/shapes/roundedbox.mesh, materials: [art/{color}.mat]}}, {{type: BoxCollider}}]}}\n");

    /// <summary>Five planks on two bars; hits take their heads off.</summary>
    static string Fence(int hits)
    {
        var text = new StringBuilder();
        for (int i = 0; i < 5; i++)
        {
            // Whole planks are 1.6 and 1.7 high by turns. The first hit cuts plank 3 to 0.9, the
            // second also plank 1 to 0.6.
            double high = hits > 0 && i == 3 ? 0.9 : hits > 1 && i == 1 ? 0.6 : 1.6 + i % 2 * 0.1;
            // Half the height as y keeps the foot of a shortened plank on the ground. Planks lean
            // outwards from the middle one: after two hits the outer ones by -6 and 6 degrees.
            text.Append(Piece(i % 2 == 0 ? "brown" : "orange-dark", (i - 2) * 0.42, high / 2, 0, 0.4, high, 0.14, hits > 0 ? (i - 2) * 1.5 * hits : 0));
        }
        // The bars tilt in opposite directions, after two hits by 4 and -6 degrees.
        return text.Append(Piece("brown-dark", 0, 0.4, -0.11, 2.1, 0.16, 0.1, hits * 2)).Append(Piece("brown-dark", 0, 1.2, -0.11, 2.1, 0.16, 0.1, -hits * 3)).ToString();
    }

    /// <summary>Paper in a frame. One corner hangs after the first hit.</summary>
    static string Screen(bool isTorn)
    {
        var text = new StringBuilder();
        // Posts at 1.14 with a width of 0.12 end at 1.2, flush with the rails, which are 2.4 long.
        foreach (int s in new[] { -1, 0, 1 }) text.Append(Piece("brown-dark", s * 1.14, 1.45, 0, 0.12, 2.9, 0.14));
        for (int row = 0; row < 4; row++) text.Append(Piece("brown-dark", 0, 0.06 + row * 0.93, 0, 2.4, 0.12, 0.13));
        // Three rows of two sheets: i / 2 is the row, counted from below, and i % 2 the side.
        for (int i = 0; i < 6; i++)
        {
            // The pattern takes in both numbers, so this reads as torn and (2 or 3): the middle
            // row is missing. Sheet 5, at the top, then hangs by 12 degrees.
            if (isTorn && i is 2 or 3) continue;
            text.Append(Piece("cream", i % 2 == 0 ? -0.57 : 0.57, 0.52 + i / 2 * 0.93, 0.02, 1.04, 0.84, 0.04, isTorn && i == 5 ? 12 : 0));
        }
        return text.ToString();
    }
}
