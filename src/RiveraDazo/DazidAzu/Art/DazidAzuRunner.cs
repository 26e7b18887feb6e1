using Engine;

namespace Art;

/// <summary>The runner, two metres tall at size 1: seen from behind, so his hair and his rucksack tell who he is.</summary>
sealed class DazidAzuRunner : Generator
{
    const string Folder = "riveradazo/dazidazu/runner/", Skin = "#f3a877 #ffc99b", Ink = "#2b2440", Hair = "#5b3a24 #8a5a34";

    const string Stride = "hips+ 0 0.05 0; hips 12 0 0; chest 4 -14 0; leg_left -56 0 0; shin_left 26 0 0; leg_right 40 0 0; shin_right 62 0 0; arm_left 52 0 -12; forearm_left -80 0 0; arm_right -56 0 12; forearm_right -80 0 0";
    const string OtherStride = "hips+ 0 0.05 0; hips 12 0 0; chest 4 14 0; leg_right -56 0 0; shin_right 26 0 0; leg_left 40 0 0; shin_left 62 0 0; arm_right 52 0 12; forearm_right -80 0 0; arm_left -56 0 -12; forearm_left -80 0 0";
    const string Passing = "hips+ 0 -0.05 0; hips 10 0 0; leg_left -10 0 0; shin_left 70 0 0; leg_right 6 0 0; shin_right 14 0 0; forearm_left -80 0 0; forearm_right -80 0 0";

    // A step of the heavy: wide, and it sinks in.
    const string Tread = "hips 4 -6 5; chest 2 8 -4; leg_left -32 0 -6; shin_left 10 0 0; leg_right 24 0 6; shin_right 22 0 0; arm_left 26 0 -34; arm_right -26 0 34; forearm_left -24 0 0; forearm_right -24 0 0";
    const string OtherTread = "hips 4 6 -5; chest 2 -8 4; leg_right -32 0 6; shin_right 10 0 0; leg_left 24 0 -6; shin_left 22 0 0; arm_right 26 0 34; arm_left -26 0 -34; forearm_left -24 0 0; forearm_right -24 0 0";
    const string Sunk = "hips+ 0 -0.07 0; leg_left -6 0 -6; shin_left 26 0 0; leg_right -6 0 6; shin_right 26 0 0; arm_left 0 0 -38; arm_right 0 0 38";

    static readonly Motion[] motions =
    [
        new("idle1", true, (0, "arm_left 0 0 -14; arm_right 0 0 14"), (0.5, "hips+ 0 -0.03 0; chest 3 0 0; arm_left 0 0 -24; arm_right 0 0 24; leg_left -7 0 0; shin_left 14 0 0; leg_right -7 0 0; shin_right 14 0 0"), (1, "arm_left 0 0 -14; arm_right 0 0 14")),
        // The ground gives way.
        new("idle2", true, (0, "hips 0 0 12; chest 0 0 -20; arm_left 0 0 -150; arm_right 0 0 70; leg_left 0 0 -20"), (0.16, "hips 8 0 0; arm_left -60 0 -100; arm_right 60 0 100"), (0.32, "hips 0 0 -12; chest 0 0 20; arm_left 0 0 -70; arm_right 0 0 150; leg_right 0 0 20"),
            (0.48, "hips 8 0 0; arm_left 60 0 -100; arm_right -60 0 100"), (0.64, "hips 0 0 12; chest 0 0 -20; arm_left 0 0 -150; arm_right 0 0 70; leg_left 0 0 -20")),
        new("walk", true, (0, Tread), (0.2, Sunk), (0.4, OtherTread), (0.6, Sunk), (0.8, Tread)),
        new("run", true, (0, Stride), (0.08, Passing), (0.16, OtherStride), (0.24, Passing), (0.32, Stride)),
        new("cheer", true, (0, "hips+ 0 -0.12 0; leg_left -36 0 0; shin_left 60 0 0; leg_right -36 0 0; shin_right 60 0 0; arm_left -120 0 -40; arm_right -120 0 40"), (0.25, "hips+ 0 0.5 0; arm_left -168 0 -26; arm_right -168 0 26; head -14 0 0; leg_left 0 0 -24; leg_right 0 0 24"),
            (0.5, "hips+ 0 -0.12 0; leg_left -36 0 0; shin_left 60 0 0; leg_right -36 0 0; shin_right 60 0 0; arm_left -120 0 -40; arm_right -120 0 40")),
    ];

    /// <summary>When a foot comes down.</summary>
    static readonly Dictionary<string, string> steps = new()
    {
        ["walk"] = "events: [{at: 0.15, call: OnStep}, {at: 0.55, call: OnStep}]\n",
        ["run"] = "events: [{at: 0.04, call: OnStep}, {at: 0.2, call: OnStep}]\n",
    };

    public override IEnumerable<GeneratedFile> Make()
    {
        Figure man = Man();
        yield return File("man.mesh", man.Mesh());
        foreach ((string name, string text) in ClipText.Write(man, "", motions)) yield return File(name + ".anim", text + steps.GetValueOrDefault(name));
        string[] states = [.. motions.Select(m => m.name)];
        yield return File("man.animator", $"parameters: {{{string.Join(", ", states.Select(s => s + ": trigger"))}}}\nlayers:\n  - name: Base\n    states:\n"
            + string.Concat(states.Select(s => $"      - {{name: {s}, clip: {Folder}{s}.anim}}\n")) + $"    any: [{string.Join(", ", states.Select(s => $"{{state: {s}, when: [{s}], fade: 0.1}}"))}]\n");
        foreach ((string name, string color) in new[] { ("red", "#f2443f"), ("blue", "#2f7df0"), ("green", "#22ab62"), ("yellow", "#ffb81f"), ("rival", "#7b3fe0") })
            yield return File(name + ".mat", $"shader: {Folder}man.shader\nvalues: {{_Color: \"{color}\"}}\n");
        yield return File("body.prefab", $$"""
            name: man
            components: [{type: Animator, plan: {{Folder}}man.animator}, {type: DazidAzu.Steps}]
            children:
              - id: skin
                name: skin
                components: [{type: SkinnedMeshRenderer, mesh: {{Folder}}man.mesh, materials: [{{Folder}}red.mat], rootBone: $hips, bones: [{{string.Join(", ", man.Bones.Select(b => "$" + b.name))}}]}]
            {{man.Tree()}}
            """);
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <summary>What is white and has a line takes the colour of his material.</summary>
    static Figure Man()
    {
        const string Own = "#ffffff";
        var f = new Figure();
        f.Bone("hips", "", 0, 0.78, 0);
        f.Bone("chest", "hips", 0, 0.94, 0);
        f.Bone("head", "chest", 0, 1.34, 0);
        foreach (int s in new[] { -1, 1 })
        {
            string side = s < 0 ? "_left" : "_right";
            f.Bone("arm" + side, "chest", 0.25 * s, 1.24, 0);
            f.Bone("forearm" + side, "arm" + side, 0.34 * s, 1.0, 0);
            f.Bone("hand" + side, "forearm" + side, 0.4 * s, 0.78, 0);
            f.Bone("leg" + side, "hips", 0.12 * s, 0.74, 0);
            f.Bone("shin" + side, "leg" + side, 0.13 * s, 0.4, 0);

            f.Limb("leg" + side + " shin" + side, "#2c3f78 #3b55a0", [[0.11 * s, 0.76, 0, 0.135], [0.13 * s, 0.42, 0, 0.11], [0.13 * s, 0.16, 0, 0.1]], count: 12);
            f.Ball("shin" + side, [0.135 * s, 0.09, 0.06], [0.24, 0.2, 0.4], Own, count: 14);
            f.Ball("shin" + side, [0.135 * s, 0.03, 0.06], [0.25, 0.07, 0.41], "#fff8ea", count: 12);
            f.Limb("arm" + side + " forearm" + side, "#fbf7ea", [[0.2 * s, 1.25, 0, 0.11], [0.34 * s, 1.0, 0, 0.09], [0.36 * s, 0.94, 0, 0.09]], count: 12);
            f.Limb("forearm" + side, Skin, [[0.35 * s, 0.98, 0, 0.07], [0.39 * s, 0.82, 0, 0.065]], count: 10);
            f.Ball("hand" + side, [0.4 * s, 0.75, 0.01], [0.2, 0.21, 0.2], Skin, count: 14);

            f.Ball("head", [0.085 * s, 1.62, 0.27], [0.1, 0.16, 0.05], "#ffffff", [0, 16 * s, 0], lined: false);
            f.Ball("head", [0.08 * s, 1.62, 0.295], [0.055, 0.09, 0.03], Ink, [0, 16 * s, 0], lined: false);
            f.Ball("head", [0.3 * s, 1.58, -0.01], [0.1, 0.15, 0.11], Skin, count: 10);
        }
        f.Ball("hips", [0, 0.79, 0], [0.46, 0.34, 0.4], "#33499a", count: 16);
        f.Limb("hips chest", Own, [[0, 0.84, 0, 0.2], [0, 0.93, 0, 0.235], [0, 1.12, 0, 0.25], [0, 1.28, 0, 0.2], [0, 1.38, 0, 0.09]], 0.84, count: 18);
        f.Ball("head", [0, 1.62, 0], [0.6, 0.6, 0.56], Skin, count: 24);
        f.Ball("head", [0, 1.71, -0.07], [0.66, 0.54, 0.56], Hair, [-16, 0, 0], count: 22);
        // A tuft that stands up.
        f.Limb("head", Hair, [[0, 1.9, -0.05, 0.12], [0.02, 2.02, -0.04, 0.09], [0.08, 2.12, 0.04, 0.02]], count: 10);
        f.Limb("head", Hair, [[0.1, 1.88, -0.02, 0.1], [0.17, 1.99, 0, 0.06], [0.25, 2.03, 0.06, 0.015]], count: 8);
        f.Ball("head", [0, 1.54, 0.285], [0.09, 0.07, 0.07], "#f08e63", lined: false);
        f.Limb("head", "#9b3a3a", [[-0.07, 1.46, 0.255, 0.012], [0, 1.435, 0.27, 0.016], [0.07, 1.46, 0.255, 0.012]], lined: false, count: 6);
        // The rucksack.
        f.Shape(ShapeKind.RoundedBox, "chest", [0, 1.08, -0.3], [0.4, 0.44, 0.22], "#ffcf3f", round: 0.09);
        f.Shape(ShapeKind.RoundedBox, "chest", [0, 0.98, -0.42], [0.28, 0.18, 0.08], "#f59b23", round: 0.04);
        f.Shape(ShapeKind.Star, "chest", [0, 1.17, -0.42], [0.15, 0.15, 0.03], "#ffffff", lined: false);
        return f;
    }
}
