/*
 * Generates animation clips and the two animator plans that play them. Make hands the pose texts
 * to ClipText.Write for the clips of the figure, writes three scale clips with Size, and then
 * builds both plans with Plan. The runner's plan is the ride's plan with a second layer for the
 * legs. Plans name clips by path, so renaming a motion means changing its path there too.
 */
namespace Art;

/// <summary>How rides shrink and pop up, and how one runs and climbs on foot.</summary>
sealed class TransRunMoves : Generator
{
    const string Folder = TransRunRoads.Folder + "art/";

    /// <summary>
    /// Lists each entry that the poses below use, while a pose may leave some out, as Passing does
    /// with the chest and upper arms.
    /// </summary>
    const string Standing = "hips+ 0 0 0; hips 0 0 0; chest 0 0 0; head 0 0 0; arm_left 0 0 -18; arm_right 0 0 18; forearm_left 0 0 0; forearm_right 0 0 0; leg_left 0 0 0; leg_right 0 0 0; shin_left 0 0 0; shin_right 0 0 0";

    /// <summary>
    /// Each motion ends on the pose it began with, so a repeat shows no jump. The run has its left
    /// stride at 0, passes at 0.09, has its right stride at 0.18, passes at 0.27 and is back in the
    /// left stride at 0.36.
    /// </summary>
    static readonly Motion[] all =
    [
        // Ready to go.
        new("stand", true, (0, "hips+ 0 -0.08 0; hips 16 0 0; head -10 0 0; leg_left -46 0 0; shin_left 44 0 0; leg_right 10 0 0; shin_right 26 0 0; arm_left 30 0 -16; forearm_left -80 0 0; arm_right -40 0 16; forearm_right -80 0 0"),
            (0.4, "hips+ 0 -0.12 0; hips 20 0 0; head -14 0 0; leg_left -54 0 0; shin_left 56 0 0; leg_right 4 0 0; shin_right 38 0 0; arm_left 24 0 -18; forearm_left -84 0 0; arm_right -34 0 18; forearm_right -84 0 0"),
            (0.8, "hips+ 0 -0.08 0; hips 16 0 0; head -10 0 0; leg_left -46 0 0; shin_left 44 0 0; leg_right 10 0 0; shin_right 26 0 0; arm_left 30 0 -16; forearm_left -80 0 0; arm_right -40 0 16; forearm_right -80 0 0")),
        new("run", true, (0, Stride("left", "right")), (0.09, Passing), (0.18, Stride("right", "left")), (0.27, Passing), (0.36, Stride("left", "right"))),
        // For joy, with both arms up.
        new("cheer", true, (0, Landed), (0.14, "hips+ 0 0.1 0; chest -6 0 0; head -8 0 0; arm_left 0 0 -150; arm_right 0 0 150; forearm_left 0 0 -14; forearm_right 0 0 14; leg_left -12 0 0; leg_right 12 0 0"),
            (0.28, "hips+ 0 0.36 0; chest -8 0 0; head -10 0 0; arm_left 0 0 -164; arm_right 0 0 164; leg_left -34 0 -10; shin_left 60 0 0; leg_right -20 0 10; shin_right 50 0 0"), (0.52, Landed)),
        new("climb", true, (0, Grip("left", "right")), (0.17, Grip("right", "left")), (0.34, Grip("left", "right"))),
    ];

    const string Landed = "hips+ 0 -0.1 0; hips 6 0 0; head -4 0 0; arm_left 0 0 -120; arm_right 0 0 120; forearm_left 0 0 -40; forearm_right 0 0 40; leg_left -36 0 -6; shin_left 56 0 0; leg_right -36 0 6; shin_right 56 0 0";

    /// <summary>
    /// Lies between two strides. The hips are at -0.04 here and at 0.04 in a stride, so the body
    /// bobs by 0.08 with each step.
    /// </summary>
    const string Passing = "hips+ 0 -0.04 0; hips 10 0 0; leg_left -10 0 0; shin_left 66 0 0; leg_right 6 0 0; shin_right 12 0 0; forearm_left -76 0 0; forearm_right -76 0 0";

    /// <summary>
    /// Arm and leg of one side get opposite signs, 54 against -58 ahead, so that they swing against
    /// each other.
    /// </summary>
    static string Stride(string ahead, string behind) =>
        $"hips+ 0 0.04 0; hips 14 0 0; chest 4 0 0; leg_{ahead} -58 0 0; shin_{ahead} 28 0 0; leg_{behind} 42 0 0; shin_{behind} 52 0 0; arm_{ahead} 54 0 0; forearm_{ahead} -76 0 0; arm_{behind} -54 0 0; forearm_{behind} -76 0 0";

    /// <summary>Arms wide, or his head would hide them.</summary>
    static string Grip(string high, string low) =>
        $"head -20 0 0; arm_{high} -165 0 {(high == "left" ? -38 : 38)}; forearm_{high} -8 0 0; arm_{low} -110 0 {(low == "left" ? -40 : 40)}; forearm_{low} -50 0 0; leg_{low} -80 0 0; shin_{low} 90 0 0; leg_{high} -14 0 0; shin_{high} 20 0 0";

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((string name, string text) in ClipText.Write(KitFigure.Bones("look/figure"), Standing, all)) yield return File(name + ".anim", text);
        yield return File("idle.anim", Size(0.1, "[0, 1]"));
        // Swells to 1.12 before it shrinks to 0.05. The length, the last key and the event share
        // 0.13, so the call comes when the shrinking is done; change them together.
        yield return File("hide.anim", Size(0.13, "[0, 1], [0.04, 1.12], [0.13, 0.05]") + "events: [{at: 0.13, call: OnHideAniComplete}]\n");
        // Overshoots to 1.25, dips to 0.92 and settles at 1. The event again sits at the very end.
        yield return File("show.anim", Size(0.32, "[0, 0.1], [0.12, 1.25], [0.22, 0.92], [0.32, 1]") + "events: [{at: 0.32, call: OnShowAniComplete}]\n");
        yield return File("ride.animator", Plan(""));
        // Continues the list of layers, so its indentation has to match the Ride layer in Plan.
        // Between 0.3 and 0.5 the speed changes nothing: at 0.4 a runner keeps running and a
        // standing one stays, which stops flicker between the two. Climbing leads back to run
        // only, and a slow figure goes on to stand from there.
        yield return File("runner.animator", Plan($$"""
              - name: Legs
                states:
                  - {name: stand, clip: {{Folder}}stand.anim, to: [{state: climb, when: [IsClimbing], fade: 0.08}, {state: run, when: [Speed > 0.5], fade: 0.08}]}
                  - {name: run, clip: {{Folder}}run.anim, to: [{state: climb, when: [IsClimbing], fade: 0.08}, {state: stand, when: [Speed < 0.3], fade: 0.15}]}
                  - {name: climb, clip: {{Folder}}climb.anim, to: [{state: run, when: ["!IsClimbing"], fade: 0.1}]}

            """));
    }

    /// <summary>
    /// Gives the three axes the same keys. The length is written invariantly, or a culture with a
    /// decimal comma would turn 0.13 into 0,13. The text ends with a line break, so events can be
    /// added directly.
    /// </summary>
    static string Size(double seconds, string keys) =>
        FormattableString.Invariant($"length: {seconds}\nloop: false\ntracks:\n") + string.Concat("xyz".Select(axis => $"  - {{field: scale.{axis}, keys: [{keys}]}}\n"));

    /// <summary>The first state writes the full size, or whoever comes from the pool would stay as small as he went there.</summary>
    static string Plan(string more) => $$"""
        parameters: {IsClimbing: false, Speed: 0.0}
        layers:
          - name: Ride
            states:
              - {name: Idle, clip: {{Folder}}idle.anim}
              - {name: ShowAni, clip: {{Folder}}show.anim, to: [{state: Idle, after: 1}]}
              - {name: HideAni, clip: {{Folder}}hide.anim}

        """ + more;

    static GeneratedFile File(string name, string text) => new(Folder + name, text);
}
