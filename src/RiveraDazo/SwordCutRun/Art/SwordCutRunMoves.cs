/*
 * Builds the runner's animation clips as text. Make hands the bones of KitFigure, the Standing
 * pose and the table of motions to ClipText.Write, and wraps each clip that comes back in an .anim
 * file named after it. A pose is a list parted by semicolons, each entry a bone and three numbers.
 */
namespace Art;

/// <summary>How the runner moves, both hands at the hilt.</summary>
sealed class SwordCutRunMoves : Generator
{
    const string Standing = "hips+ 0 0 0; hips 0 0 0; chest 0 0 0; head 0 0 0; arm_left -88 34 0; arm_right -88 -34 0; forearm_left 0 0 0; forearm_right 0 0 0; leg_left 0 0 0; leg_right 0 0 0; shin_left 0 0 0; shin_right 0 0 0";

    const string Stride = "hips+ 0 0.03 0; chest 0 -6 0; leg_left -48 0 0; shin_left 24 0 0; leg_right 36 0 0; shin_right 44 0 0";
    /// <summary>
    /// Stride with left and right exchanged and the chest turned to 6 instead of -6; change both
    /// together, or the runner limps.
    /// </summary>
    const string OtherStride = "hips+ 0 0.03 0; chest 0 6 0; leg_right -48 0 0; shin_right 24 0 0; leg_left 36 0 0; shin_left 44 0 0";
    const string Passing = "hips+ 0 -0.03 0; leg_left -8 0 0; shin_left 60 0 0; leg_right 4 0 0; shin_right 10 0 0";

    /// <summary>
    /// Motions marked true end on the pose they begin with, so a repeat shows no jump; shame,
    /// marked false, ends bowed.
    /// </summary>
    static readonly Motion[] all =
    [
        new("wait", true, (0, ""), (0.5, "hips+ 0 -0.025 0; chest 3 0 0; leg_left -8 0 0; shin_left 15 0 0; leg_right -8 0 0; shin_right 15 0 0"), (1, "")),
        new("run", true, (0, Stride), (0.1, Passing), (0.2, OtherStride), (0.3, Passing), (0.4, Stride)),
        new("cheer", true, (0, "hips+ 0 -0.1 0; leg_left -30 0 0; shin_left 50 0 0; leg_right -30 0 0; shin_right 50 0 0"), (0.25, "hips+ 0 0.32 0; arm_left -170 0 -26; head -14 0 0"), (0.5, "hips+ 0 -0.1 0; leg_left -30 0 0; shin_left 50 0 0; leg_right -30 0 0; shin_right 50 0 0")),
        new("shame", false, (0, ""), (0.3, "hips+ 0 -0.1 0; chest 24 0 0; head 36 0 0; leg_left -30 0 0; shin_left 50 0 0; leg_right -30 0 0; shin_right 50 0 0"), (0.5, "chest 20 0 0; head 34 0 0")),
    ];

    public override IEnumerable<GeneratedFile> Make() =>
        ClipText.Write(KitFigure.Bones(), Standing, all).Select(clip => new GeneratedFile("riveradazo/swordcutrun/moves/" + clip.name + ".anim", clip.text));
}
