/*
 * Writes the clips and animators of both looks, which differ here only in the folder of their
 * files. Poses are strings of bones with three numbers each, joined from the constants and strung
 * into timed lists in all. Make turns these into text once, then for each look adds an event to
 * the clips that strike and writes the animators that play them. A clip's name ties together its
 * entries in all, in moments and in the animators, so a rename has to reach each of them.
 */
namespace Art;

/// <summary>How heroes, guards and bosses move. Their bones are those of the kit's figure.</summary>
sealed class TeleportMoves : Generator
{
    /// <summary>
    /// Names each bone that a pose below sets, and goes to ClipText.Write with the clips; keep it
    /// complete when a pose starts to move a further bone.
    /// </summary>
    const string Standing = "hips+ 0 0 0; hips 0 0 0; chest 0 0 0; head 0 0 0; arm_left 0 0 -18; arm_right 0 0 18; forearm_left 0 0 0; forearm_right 0 0 0; leg_left 0 0 0; leg_right 0 0 0; shin_left 0 0 0; shin_right 0 0 0";
    /// <summary>
    /// Ends with a separator so that a pose can follow. It sets hips, legs and shins while Knife,
    /// Guard and Tube set arms and forearms, so the joined text names no bone twice.
    /// </summary>
    const string Breath = "hips+ 0 -0.025 0; leg_left -8 0 0; shin_left 15 0 0; leg_right -8 0 0; shin_right 15 0 0; ";

    // The blade, the fists or the tube that somebody holds while he waits.
    const string Knife = "arm_right -40 0 10; forearm_right -70 0 0; arm_left 0 0 -24; forearm_left -20 0 0";
    /// <summary>
    /// Also the arms of walk, which the knife, sword, rocket, fist and boss animators share, so a
    /// change here alters how each of them walks.
    /// </summary>
    const string Guard = "arm_right -50 0 -6; forearm_right -70 0 0; arm_left -50 0 6; forearm_left -80 0 0";
    const string Tube = "arm_right -90 0 0; forearm_right 0 0 0; arm_left -70 0 30; forearm_left -20 0 0";

    /// <summary>
    /// OtherStep is this with left and right exchanged. Walk has one at 0 and the other at 0.6, so
    /// an edit to one belongs in both.
    /// </summary>
    const string Step = "leg_left -34 0 0; shin_left 14 0 0; leg_right 26 0 0; shin_right 28 0 0; ";
    const string OtherStep = "leg_right -34 0 0; shin_right 14 0 0; leg_left 26 0 0; shin_left 28 0 0; ";

    /// <summary>
    /// From here to Thrown the chest turns from 40 to -36 and the right arm goes from -150 to -70.
    /// Knife and sword share the pair and differ in timing.
    /// </summary>
    const string Wound = "chest -10 40 0; arm_right -150 0 40; forearm_right -70 0 0; arm_left -60 0 -20; leg_left -24 0 0; leg_right 18 0 0";
    const string Thrown = "chest 16 -36 0; arm_right -70 0 -16; forearm_right 0 0 0; arm_left 30 0 -30; leg_left -34 0 0; shin_left 20 0 0; leg_right 26 0 0";

    /// <summary>
    /// Clips marked true begin and end in the same pose, so that a repeat does not jump. Attacks
    /// return to the pose of their idle clip, and angry ends as angrytwo begins. Strike times in
    /// moments depend on the keys here: the sword's 0.36 lies two thirds of the way from Wound at
    /// 0.28 to Thrown at 0.4.
    /// </summary>
    static readonly Motion[] all =
    [
        new("herostand", true, (0, Guard), (0.6, Breath + Guard), (1.2, Guard)),
        // Hangs on the weapon in mid-air, and reaches back for the throw.
        new("herohold", true, (0, "chest 0 24 0; head 0 -20 0; arm_right -70 0 30; forearm_right -80 0 0; arm_left -80 0 -30; forearm_left -20 0 0; leg_left -70 0 -8; shin_left 85 0 0; leg_right 12 0 8; shin_right 70 0 0"),
            (0.5, "hips+ 0 0.03 0; chest 4 28 0; head 0 -24 0; arm_right -74 0 34; forearm_right -84 0 0; arm_left -84 0 -36; forearm_left -20 0 0; leg_left -76 0 -8; shin_left 90 0 0; leg_right 18 0 8; shin_right 76 0 0"),
            (1, "chest 0 24 0; head 0 -20 0; arm_right -70 0 30; forearm_right -80 0 0; arm_left -80 0 -30; forearm_left -20 0 0; leg_left -70 0 -8; shin_left 85 0 0; leg_right 12 0 8; shin_right 70 0 0")),
        new("herowin", true, (0, "arm_left -150 0 -24; arm_right -150 0 24; leg_left -10 0 0; shin_left 20 0 0; leg_right -10 0 0; shin_right 20 0 0"),
            (0.22, "hips+ 0 0.26 0; chest -6 0 0; head -8 0 0; arm_left -172 0 -14; arm_right -172 0 14; leg_left 0 0 -14; leg_right 0 0 14; shin_left 10 0 0; shin_right 10 0 0"),
            (0.5, "arm_left -150 0 -24; arm_right -150 0 24; leg_left -10 0 0; shin_left 20 0 0; leg_right -10 0 0; shin_right 20 0 0")),
        new("dead", false, (0, "chest -10 0 0; arm_left -20 0 -70; arm_right -20 0 70"), (0.4, "chest -16 0 0; head -20 0 0; arm_left -10 0 -90; arm_right -10 0 90; leg_left -14 0 -10; leg_right 10 0 10")),

        new("knifeidle", true, (0, Knife), (0.6, Breath + Knife), (1.2, Knife)),
        new("knifeattack", false, (0, Knife), (0.5, Wound), (0.62, Thrown), (0.9, Thrown), (1.9, Knife)),
        new("swordidle", true, (0, Knife), (0.6, Breath + Knife), (1.2, Knife)),
        new("swordattack", false, (0, Knife), (0.28, Wound), (0.4, Thrown), (0.7, Thrown), (1.1, Knife)),
        new("rocketidle", true, (0, Tube), (0.6, Breath + Tube), (1.2, Tube)),
        new("rocketattack", false, (0, Tube), (0.5, "chest 6 0 0; " + Tube), (0.58, "chest -18 0 0; " + Tube), (1.1, Tube), (2.2, Tube)),
        new("fistidle", true, (0, Guard), (0.6, Breath + Guard), (1.2, Guard)),
        new("fistattack", false, (0, Guard), (0.3, "chest 0 24 0; " + Guard), (0.4, "chest 10 -24 0; leg_left -26 0 0; leg_right 20 0 0; arm_right -90 0 -10; forearm_right 0 0 0; arm_left -50 0 6; forearm_left -80 0 0"), (0.7, Guard), (1.1, Guard)),
        new("walk", true, (0, Step + Guard), (0.3, "hips+ 0 0.02 0; " + Guard), (0.6, OtherStep + Guard), (0.9, "hips+ 0 0.02 0; " + Guard), (1.2, Step + Guard)),

        new("angry", false, (0, "chest -14 0 0; arm_left -120 0 -40; arm_right -120 0 40"), (0.2, "hips+ 0 0.16 0; chest -10 0 0; arm_left -165 0 -20; arm_right -165 0 20"), (0.4, "hips+ 0 -0.08 0; chest 20 0 0; arm_left -60 0 -30; arm_right -60 0 30; leg_left -20 0 0; shin_left 30 0 0; leg_right -20 0 0; shin_right 30 0 0"),
            (0.6, "hips+ 0 0.16 0; chest -10 0 0; arm_left -165 0 -20; arm_right -165 0 20"), (0.9, "chest 10 0 0; arm_left -40 0 -40; arm_right -40 0 40")),
        new("angrytwo", false, (0, "chest 10 0 0; arm_left -40 0 -40; arm_right -40 0 40"), (0.3, "chest 14 20 0; head 0 -20 0; arm_left -50 0 -50; arm_right -50 0 50"), (0.6, "chest 14 -20 0; head 0 20 0; arm_left -50 0 -50; arm_right -50 0 50"), (1, Knife)),
    ];

    /// <summary>When a clip strikes.</summary>
    static readonly Dictionary<string, (double at, string call)> moments = new()
    {
        ["knifeattack"] = (0.58, "LongRangeAttack"), ["swordattack"] = (0.36, "MeleeWeaponAttack"), ["fistattack"] = (0.38, "MeleeWeaponAttack"), ["rocketattack"] = (0.56, "RocketFire"),
    };

    public override IEnumerable<GeneratedFile> Make()
    {
        (string name, string text)[] clips = [.. ClipText.Write(KitFigure.Bones(), Standing, all)];
        foreach (TeleportLook look in TeleportLook.all)
        {
            // Animators need a clip's whole path, such as
            // riveradazo/duziravodidedi/moves/walk.anim, whereas look.File puts the folder in
            // front by itself.
            string moves = look.folder + "moves/";
            foreach ((string name, string text) in clips)
            {
                yield return look.File("moves/" + name + ".anim", text + (moments.TryGetValue(name, out (double at, string call) hit) ? Event(hit.at, hit.call) : ""));
                // The boss throws with the same motion at the same 0.58, but calls another method.
                // The time comes from the lookup just above, so knifeattack must keep its entry in
                // moments.
                if (name == "knifeattack") yield return look.File("moves/bossattack.anim", text + Event(hit.at, "BossAttack"));
            }
            // IsHold switches between Idle and Hold. No transition leads to Dead or Win, so those
            // have to be started from outside.
            yield return look.File("moves/hero.animator", $$"""
                parameters: {IsHold: false}
                layers:
                  - name: Base
                    states:
                      - {name: Idle, clip: {{moves}}herostand.anim, to: [{state: Hold, when: [IsHold], fade: 0.08}]}
                      - {name: Hold, clip: {{moves}}herohold.anim, to: [{state: Idle, when: ["!IsHold"], fade: 0.2}]}
                      - {name: Dead, clip: {{moves}}dead.anim}
                      - {name: Win, clip: {{moves}}herowin.anim}

                """);
            foreach (string kind in new[] { "knife", "sword", "rocket", "fist" }) yield return look.File("moves/" + kind + ".animator", Plan(moves, kind + "idle", kind + "attack"));
            // Plan's text ends with a line break and its states are indented by the same six
            // spaces, so these lines carry on its list.
            yield return look.File("moves/boss.animator", Plan(moves, "knifeidle", "bossattack") + $$"""
                      - {name: Angry, clip: {{moves}}angry.anim, to: [{state: Angry2, after: 1, fade: 0.1}]}
                      - {name: Angry2, clip: {{moves}}angrytwo.anim}

                """);
        }
    }

    /// <summary>
    /// Starts in the first column, so the clip text in front of it must already have ended its
    /// line.
    /// </summary>
    static string Event(double at, string call) => "events:\n  - {at: " + Figure.Text(at) + ", call: " + call + "}\n";

    static string Plan(string moves, string idle, string attack) => $$"""
        layers:
          - name: Base
            states:
              - {name: Idle, clip: {{moves}}{{idle}}.anim}
              - {name: Walk, clip: {{moves}}walk.anim}
              - {name: Attack, clip: {{moves}}{{attack}}.anim}
              - {name: Dead, clip: {{moves}}dead.anim}

        """;
}
