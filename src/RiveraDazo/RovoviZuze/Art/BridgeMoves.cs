/*
 * Writes the clips of the heroes' motions and the animator that plays them. The poses are texts
 * that name bones with their turns; the motions set them at points in time, and Make hands them to
 * ClipText together with the standing pose. One state for each motion then refers to its clip by
 * path.
 */
using System.Text;

namespace Art;

/// <summary>How heroes run under their packs, fall on their behinds, and how they take it in the end.</summary>
sealed class BridgeMoves : Generator
{
    const string Folder = "riveradazo/rovovizuze/moves/";

    // The hands are behind, where the bars are.
    const string Standing = "hips+ 0 0 0; hips 0 0 0; chest 8 0 0; head -6 0 0; arm_left 34 0 -20; arm_right 34 0 20; forearm_left -24 0 0; forearm_right -24 0 0; leg_left 0 0 0; leg_right 0 0 0; shin_left 0 0 0; shin_right 0 0 0";

    /// <summary>
    /// The two strides mirror each other: left and right legs change places and the chest turns the
    /// other way. A change to one belongs in the other, and likewise in the passing poses, or he
    /// limps.
    /// </summary>
    const string Stride = "hips+ 0 0.03 0; hips 8 0 0; chest 14 -8 0; head -18 0 0; leg_left -54 0 0; shin_left 30 0 0; leg_right 40 0 0; shin_right 50 0 0";
    const string OtherStride = "hips+ 0 0.03 0; hips 8 0 0; chest 14 8 0; head -18 0 0; leg_right -54 0 0; shin_right 30 0 0; leg_left 40 0 0; shin_left 50 0 0";
    const string PassingLeft = "hips+ 0 -0.03 0; hips 8 0 0; chest 14 0 0; head -18 0 0; leg_left -6 0 0; shin_left 70 0 0; leg_right 4 0 0; shin_right 10 0 0";
    const string PassingRight = "hips+ 0 -0.03 0; hips 8 0 0; chest 14 0 0; head -18 0 0; leg_right -6 0 0; shin_right 70 0 0; leg_left 4 0 0; shin_left 10 0 0";

    /// <summary>
    /// Names no head, because Boom and Defeat append their own.
    /// </summary>
    const string Sitting = "hips+ 0 -0.44 -0.1; hips -18 0 0; chest 10 0 0; leg_left -72 0 -16; leg_right -72 0 16; shin_left 6 0 0; shin_right 6 0 0; arm_left 40 0 -40; arm_right 40 0 40; forearm_left 0 0 0; forearm_right 0 0 0";
    const string Crouched = "hips+ 0 -0.1 0; chest 0 0 0; leg_left -34 0 0; shin_left 58 0 0; leg_right -34 0 0; shin_right 58 0 0; arm_left -120 0 -40; arm_right -120 0 40; forearm_left 0 0 0; forearm_right 0 0 0";
    const string Leaping = "hips+ 0 0.34 0; chest -8 0 0; head -14 0 0; leg_left 8 0 -14; shin_left 34 0 0; leg_right 8 0 14; shin_right 34 0 0; arm_left -168 0 -26; arm_right -168 0 26; forearm_left 0 0 0; forearm_right 0 0 0";

    /// <summary>
    /// Motions marked true end in the pose they begin with, so that a repeat shows no jump. Run
    /// passes through both strides in 0.36, one every 0.18.
    /// </summary>
    static readonly Motion[] all =
    [
        new("Idle", true, (0, ""), (0.5, "hips+ 0 -0.025 0; chest 11 0 0; leg_left -8 0 0; shin_left 15 0 0; leg_right -8 0 0; shin_right 15 0 0"), (1, "")),
        new("Run", true, (0, Stride), (0.09, PassingLeft), (0.18, OtherStride), (0.27, PassingRight), (0.36, Stride)),
        new("Boom", false, (0, "hips -20 0 0; head 20 0 0; arm_left -130 0 -60; arm_right -130 0 60; leg_left -40 0 0; leg_right -40 0 0"), (0.22, Sitting), (0.34, Sitting + "; head -16 0 0"), (0.62, Sitting + "; head 14 20 0"), (0.85, "")),
        new("Defeat", true, (0, Sitting + "; head -14 22 0"), (0.4, Sitting + "; head -14 -22 0"), (0.8, Sitting + "; head -14 22 0")),
        new("Victory", true, (0, Crouched), (0.26, Leaping), (0.52, Crouched)),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((string name, string text) in ClipText.Write(KitFigure.Bones(), Standing, all)) yield return File(name.ToLowerInvariant() + ".anim", text);
        var plan = new StringBuilder("layers:\n  - name: Base\n    states:\n");
        // States keep the capitals of the motion, while the path is in lower case like the file
        // names above. Only Boom leads on by itself, back to Idle.
        foreach (Motion motion in all)
            plan.Append($"      - {{name: {motion.name}, clip: {Folder}{motion.name.ToLowerInvariant()}.anim{(motion.name == "Boom" ? ", to: [{state: Idle, after: 1, fade: 0.1}]" : "")}}}\n");
        yield return File("hero.animator", plan.ToString());
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);
}
