/*
 * Writes the motions of the figures on the board and the animators that play them. A pose is a
 * text with three numbers for each bone it names, and a motion is a list of times with a pose at
 * each. Make passes the motions to ClipText with the kit figure's bones and the standing pose, and
 * adds events to the clips that have some. Both animators find the clips by path, so a motion's
 * name must agree with the plan and the table of events.
 */
namespace Art;

/// <summary>How everybody on the board moves. The figure is the kit's limp one, so that it can fall.</summary>
sealed class NumberDuelMoves : Generator
{
    const string Folder = "riveradazo/numberduel/moves/";

    const string Standing = "hips+ 0 0 0; hips 0 0 0; chest 0 0 0; head 0 0 0; arm_left 0 0 -18; arm_right 0 0 18; forearm_left 0 0 0; forearm_right 0 0 0; leg_left 0 0 0; leg_right 0 0 0; shin_left 0 0 0; shin_right 0 0 0";

    const string Stride = "hips+ 0 0.02 0; hips 10 0 0; chest 4 -12 0; leg_left -48 0 0; shin_left 24 0 0; leg_right 36 0 0; shin_right 44 0 0; arm_left 46 0 -16; forearm_left -70 0 0; arm_right -46 0 16; forearm_right -70 0 0";
    /// <summary>
    /// Stride mirrored: left and right change places, and the chest's second number and the arms'
    /// third change sign. Change both together, or the run limps.
    /// </summary>
    const string OtherStride = "hips+ 0 0.02 0; hips 10 0 0; chest 4 12 0; leg_right -48 0 0; shin_right 24 0 0; leg_left 36 0 0; shin_left 44 0 0; arm_right 46 0 16; forearm_right -70 0 0; arm_left -46 0 -16; forearm_left -70 0 0";
    const string Passing = "hips+ 0 -0.03 0; hips 8 0 0; leg_left -8 0 0; shin_left 60 0 0; leg_right 4 0 0; shin_right 10 0 0; forearm_left -70 0 0; forearm_right -70 0 0";

    /// <summary>
    /// Has no "hips+", because the leap puts a height in front of it. It brings its own turn of the
    /// hips, while Tucked and Over leave that to the leap as well.
    /// </summary>
    const string Flying = "hips 14 0 0; chest -14 0 0; head -8 0 0; arm_left -150 0 -24; arm_right -165 0 24; forearm_left -30 0 0; forearm_right -30 0 0; leg_left -50 0 -8; shin_left 80 0 0; leg_right 10 0 8; shin_right 70 0 0";
    const string Tucked = "chest 30 0 0; head 20 0 0; arm_left -60 0 -10; arm_right -60 0 10; forearm_left -80 0 0; forearm_right -80 0 0; leg_left -110 0 0; shin_left 120 0 0; leg_right -110 0 0; shin_right 120 0 0";
    const string Over = "chest -20 0 0; head -8 0 0; arm_left -170 0 -20; arm_right -170 0 20; forearm_left -20 0 0; forearm_right -20 0 0; leg_left -30 0 -8; shin_left 60 0 0; leg_right 10 0 8; shin_right 60 0 0";
    const string Blow = "hips+ 0 -0.12 0; hips 382 0 0; chest 26 0 0; head -30 0 0; arm_left -50 0 10; arm_right -50 0 -10; forearm_left 0 0 0; forearm_right 0 0 0; leg_left -60 0 -12; shin_left 70 0 0; leg_right -20 0 12; shin_right 60 0 0";
    const string Cheer = "arm_left -168 0 -26; arm_right -168 0 26; head -14 0 0; chest -6 0 0";

    /// <summary>
    /// Looping motions end in the pose they begin with, so that no jump shows. In the leap the hips
    /// turn on from 20 through 120 and 260 to 382 and end at 360, which is upright again after one
    /// whole turn.
    /// </summary>
    static readonly Motion[] all =
    [
        new("idle", true, (0, ""), (0.5, "hips+ 0 -0.025 0; chest 4 0 0; arm_left 0 0 -26; arm_right 0 0 26; leg_left -8 0 0; shin_left 15 0 0; leg_right -8 0 0; shin_right 15 0 0"), (1, "")),
        new("run", true, (0, Stride), (0.1, Passing), (0.2, OtherStride), (0.3, Passing), (0.4, Stride)),
        new("leap", false, (0, "hips+ 0 -0.2 0; hips 20 0 0; leg_left -60 0 0; shin_left 90 0 0; leg_right -60 0 0; shin_right 90 0 0; arm_left 50 0 -20; arm_right 50 0 20"),
            // Once head over heels, and then down like a hammer.
            (0.12, "hips+ 0 0.15 0; " + Flying), (0.28, "hips+ 0 0.55 0; hips 120 0 0; " + Tucked), (0.44, "hips+ 0 0.7 0; hips 260 0 0; " + Tucked), (0.6, "hips+ 0 0.6 0; hips 360 0 0; " + Over),
            (0.74, Blow), (1, Blow), (1.2, "hips 360 0 0")),
        new("strike", false, (0, "chest -16 0 0; arm_right -170 0 20; arm_left 20 0 -40"), (0.16, "hips 14 0 0; chest 20 -20 0; arm_right -70 0 -10; arm_left 30 0 -40; leg_left -30 0 0; shin_left 20 0 0"), (0.5, "chest 6 0 0; arm_right -30 0 10"), (0.8, "")),
        new("cheer", true, (0, "hips+ 0 -0.1 0; leg_left -30 0 0; shin_left 50 0 0; leg_right -30 0 0; shin_right 50 0 0; arm_left -120 0 -40; arm_right -120 0 40"), (0.25, "hips+ 0 0.3 0; " + Cheer), (0.5, "hips+ 0 -0.1 0; leg_left -30 0 0; shin_left 50 0 0; leg_right -30 0 0; shin_right 50 0 0; arm_left -120 0 -40; arm_right -120 0 40")),
    ];

    /// <summary>
    /// Times belong to the keys above: 0.82 falls while Blow is held, from 0.74 to 1, and
    /// OnAnimOver comes at the last key, 1.2 or 0.8.
    /// </summary>
    static readonly Dictionary<string, string> moments = new()
    {
        // When the leap is over.
        ["leap"] = "events:\n  - {at: 0.82, call: OnBattle}\n  - {at: 1.2, call: OnAnimOver}\n",
        ["strike"] = "events:\n  - {at: 0.8, call: OnAnimOver}\n",
    };

    public override IEnumerable<GeneratedFile> Make()
    {
        // A motion without events gets null here, which adds nothing to its text.
        foreach ((string name, string text) in ClipText.Write(KitFigure.Bones(), Standing, all)) yield return File(name + ".anim", text + moments.GetValueOrDefault(name));
        yield return File("hero.animator", Plan("leap"));
        yield return File("foe.animator", Plan("strike"));
    }

    /// <summary>
    /// Only the clip of the attack state differs: "leap" gives leap.anim there. A run reaches the
    /// attack by way of idle, and cheer has no way out. "!Run" is quoted because a bare exclamation
    /// mark begins a tag in YAML.
    /// </summary>
    static string Plan(string attack) => $$"""
        parameters: {Run: false, Attack: false, Victory: false}
        layers:
          - name: Base
            states:
              - {name: idle, clip: {{Folder}}idle.anim, to: [{state: run, when: [Run], fade: 0.1}, {state: attack, when: [Attack], fade: 0.05}, {state: cheer, when: [Victory], fade: 0.1}]}
              - {name: run, clip: {{Folder}}run.anim, to: [{state: idle, when: ["!Run"], fade: 0.1}]}
              - {name: attack, clip: {{Folder}}{{attack}}.anim, to: [{state: idle, when: ["!Attack"], fade: 0.15}]}
              - {name: cheer, clip: {{Folder}}cheer.anim}

        """;

    static GeneratedFile File(string name, string text) => new(Folder + name, text);
}
