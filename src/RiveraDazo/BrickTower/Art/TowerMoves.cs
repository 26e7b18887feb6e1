/*
 * Writes the clips and the two animator plans for people and towers. The poses are strings of
 * bones and angles, put together from parts in the list of motions, which ClipText turns into
 * clips for the bones of the figure. Plan then names a clip for each state by the same lower-case
 * rule that Make uses for the files, so a renamed motion stays joined to its clip.
 */
namespace Art;

/// <summary>How people run with and without bricks on their backs, and how a tower shudders as it grows.</summary>
sealed class TowerMoves : Generator
{
    const string Folder = "riveradazo/bricktower/moves/";

    /// <summary>
    /// Names each bone that the poses below use; a pose with a new bone needs it here too.
    /// </summary>
    const string Standing = "hips+ 0 0 0; hips 0 0 0; chest 4 0 0; head -2 0 0; arm_left 6 0 -14; arm_right 6 0 14; forearm_left -20 0 0; forearm_right -20 0 0; leg_left 0 0 0; leg_right 0 0 0; shin_left 0 0 0; shin_right 0 0 0";

    /// <summary>The hands hold the pile behind.</summary>
    const string Loaded = "chest 12 0 0; head -10 0 0; arm_left 36 0 -20; arm_right 36 0 20; forearm_left -24 0 0; forearm_right -24 0 0";

    /// <summary>
    /// Strides and passings name only hips and legs, Loaded and the two Forward parts only what is
    /// above. So they can be joined without naming a bone twice.
    /// </summary>
    const string Stride = "hips+ 0 0.03 0; hips 8 0 0; leg_left -54 0 0; shin_left 30 0 0; leg_right 40 0 0; shin_right 50 0 0";
    /// <summary>
    /// The mirror of Stride, with left and right exchanged; change both, or he limps.
    /// </summary>
    const string OtherStride = "hips+ 0 0.03 0; hips 8 0 0; leg_right -54 0 0; shin_right 30 0 0; leg_left 40 0 0; shin_left 50 0 0";
    const string PassingLeft = "hips+ 0 -0.03 0; hips 8 0 0; leg_left -6 0 0; shin_left 70 0 0; leg_right 4 0 0; shin_right 10 0 0";
    const string PassingRight = "hips+ 0 -0.03 0; hips 8 0 0; leg_right -6 0 0; shin_right 70 0 0; leg_left 4 0 0; shin_left 10 0 0";
    /// <summary>
    /// Begins with its own separator, so it is added directly to a stride. The arms swing against
    /// the legs.
    /// </summary>
    const string LeftForward = "; chest 12 -10 0; arm_left 50 0 -12; arm_right -50 0 12; forearm_left -60 0 0; forearm_right -70 0 0";
    const string RightForward = "; chest 12 10 0; arm_left -50 0 -12; arm_right 50 0 12; forearm_left -70 0 0; forearm_right -60 0 0";
    const string Breath = "hips+ 0 -0.025 0; leg_left -8 0 0; shin_left 15 0 0; leg_right -8 0 0; shin_right 15 0 0";
    const string Lying = "hips+ 0 -0.46 0; hips -86 0 0; head 8 20 0; arm_left 0 0 -80; arm_right 0 0 80; leg_left 0 0 -16; leg_right 0 0 16";

    /// <summary>
    /// The looping motions end in the pose they begin with, so the repeat does not jump. A run
    /// takes a step each 0.18 seconds, with a passing halfway. The fall plays once, bounces up by
    /// 0.1 at 0.42 and ends lying.
    /// </summary>
    static readonly Motion[] all =
    [
        new("StandEmpty", true, (0, ""), (0.5, Breath), (1, "")),
        new("StandBrick", true, (0, Loaded), (0.5, Loaded + "; " + Breath), (1, Loaded)),
        new("RunEmpty", true, (0, Stride + LeftForward), (0.09, PassingLeft), (0.18, OtherStride + RightForward), (0.27, PassingRight), (0.36, Stride + LeftForward)),
        new("RunBrick", true, (0, Loaded + "; " + Stride), (0.09, Loaded + "; " + PassingLeft), (0.18, Loaded + "; " + OtherStride), (0.27, Loaded + "; " + PassingRight), (0.36, Loaded + "; " + Stride)),
        new("Dead", false, (0, "hips+ 0 0.1 0; hips -20 0 0; arm_left -130 0 -60; arm_right -130 0 60"), (0.3, Lying), (0.42, Lying + "; hips+ 0 -0.36 0"), (0.55, Lying)),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((string name, string text) in ClipText.Write(KitFigure.Bones("figure"), Standing, all)) yield return File(name.ToLowerInvariant() + ".anim", text);
        yield return File("people.animator", Plan(all.Select(motion => motion.name)));
        yield return File("tower.animator", Plan(["Still", "RotateScale"]));
        yield return File("still.anim", "length: 1\ntracks: []\n");
        // Both tracks end where they begin, at scale 1 and turn 0, so the tower is left in its own
        // shape after the squash to 0.8 and the stretch to 1.22.
        yield return File("rotatescale.anim", """
            length: 0.5
            tracks:
              - {field: scale.y, keys: [[0, 1], [0.08, 0.8], [0.2, 1.22], [0.32, 0.94], [0.42, 1.03], [0.5, 1]]}
              - {field: turn.y, keys: [[0, 0], [0.08, -5], [0.2, 5], [0.32, -3], [0.5, 0]]}

            """);
    }

    static string Plan(IEnumerable<string> states) =>
        "layers:\n  - name: Base\n    states:\n" + string.Concat(states.Select(state => $"      - {{name: {state}, clip: {Folder}{state.ToLowerInvariant()}.anim}}\n"));

    static GeneratedFile File(string name, string text) => new(Folder + name, text);
}
