/*
 * Writes the hero's body, the clips that move it and the plan that ties the game's states to those
 * clips. Make yields them in that order, using Text, Clip and Plan from BodyClips. Clips are
 * linked by name only, so renaming one means changing its entry in the plan as well.
 */
namespace Art;

/// <summary>The hooded one: his body and how he moves.</summary>
sealed class AssassinHero : BodyClips
{
    /// <summary>Arms back, low and stretched: a streak more than a runner.</summary>
    const string Back = "0 75";

    static readonly (string, string) still = ("0 0", "0 0");

    public override IEnumerable<GeneratedFile> Make()
    {
        // A cone drawn out to 0.62 and turned by 90 degrees so that it lies along the forward
        // axis. Both hands get this same text, which works because it holds no id that would then
        // occur twice.
        const string blade = "{name: blade, at: [0, -0.06, 0.26], turn: [90, 0, 0], scale: [0.09, 0.62, 0.05], components: [{type: MeshRenderer, mesh: art/shapes/cone.mesh, materials: [art/white.mat]}]}";
        var body = new Body("ink", "ink", "ink", "slate")
        {
            OnHead = $"{{name: hood, components: [{{type: MeshRenderer, mesh: {Folder}hero/hood.mesh, materials: [art/white.mat]}}]}}",
            OnChest = $"{{name: cape, components: [{{type: MeshRenderer, mesh: {Folder}hero/cape.mesh, materials: [art/white.mat]}}]}}",
            InLeft = blade, InRight = blade,
        };
        yield return Text("hero/body.prefab", $"name: body\nchildren:\n  - {body}\n");

        yield return Clip("hero/idle", 1.6f, true, ("0 10, 0.8 16, 1.6 10", "0 10, 0.8 16, 1.6 10"), ("0 -14", "0 12"), "0 12, 0.8 16, 1.6 12", height: "0 0.58, 0.8 0.565, 1.6 0.58", spread: "0 30");
        // Each part has a single key, so this is a held pose and may loop for as long as a dash
        // lasts.
        yield return Clip("hero/dash", 0.2f, true, (Back, Back), ("0 -48", "0 46"), "0 52", height: "0 0.44", spread: "0 26");
        yield return Clip("hero/land", 0.35f, false, ("0 60, 0.35 10", "0 60, 0.35 10"), ("0 -50, 0.35 -14", "0 40, 0.35 12"), "0 46, 0.35 12", height: "0 0.4, 0.12 0.38, 0.35 0.58", spread: "0 50, 0.35 30");
        // The arms cross within the first 0.05 and then only ease off. CreateItemEfPool is called
        // at 0.01, so it comes with the cut and not after it; AttackBack falls on the very end.
        yield return Clip("hero/slash", 0.3f, false, ("0 40, 0.03 -95, 0.3 -70", "0 -120, 0.05 70, 0.3 60"), ("0 -55", "0 50"), "0 30, 0.05 44, 0.3 40", "0 -50, 0.05 50, 0.3 40",
            "0 0.46", spread: "0 70, 0.3 40", calls: "{at: 0.01, call: CreateItemEfPool}, {at: 0.3, call: AttackBack}");
        // A full turn ends facing the way it began, so the next clip can follow without a jump.
        yield return Clip("hero/whirl", 0.3f, false, ("0 -20", "0 -20"), ("0 -40", "0 40"), "0 30", height: "0 0.5", spin: "0 0, 0.3 360", spread: "0 88", calls: "{at: 0.01, call: CreateItemEfPool}, {at: 0.3, call: AttackBack}");
        yield return Clip("hero/wound", 0.4f, false, ("0 -60, 0.4 10", "0 -60, 0.4 10"), still, "0 -26, 0.4 12", height: "0 0.6", spread: "0 60, 0.4 30");
        // Everything settles at 0.5, when the body is flat at -90 and low at 0.14; the rest of the
        // clip holds that pose.
        yield return Clip("hero/fall", 0.8f, false, ("0 -40, 0.5 -150", "0 -40, 0.5 -150"), ("0 -20, 0.5 -8", "0 10, 0.5 8"), "0 -20, 0.5 0", height: "0 0.6, 0.2 0.75, 0.5 0.14", fall: "0 0, 0.5 -90", spread: "0 40, 0.5 60");
        yield return Clip("hero/sad", 1, false, ("0 0, 0.5 -20", "0 0, 0.5 -20"), ("0 0, 0.5 -85", "0 0, 0.5 -85"), "0 0, 0.5 40", height: "0 0.62, 0.5 0.2");
        yield return Clip("hero/run", 0.44f, true, ("0 55, 0.22 -50, 0.44 55", "0 -50, 0.22 55, 0.44 -50"), ("0 -52, 0.22 46, 0.44 -52", "0 46, 0.22 -52, 0.44 46"), "0 20", height: "0 0.62, 0.11 0.68, 0.22 0.62, 0.33 0.68, 0.44 0.62");
        yield return Clip("hero/win", 0.8f, true, ("0 -160", "0 -160"), ("0 -6, 0.4 6, 0.8 -6", "0 6, 0.4 -6, 0.8 6"), height: "0 0.62, 0.2 0.85, 0.4 0.62, 0.6 0.85, 0.8 0.62", spread: "0 30");
        // The attacks take turns: odd ones slash, even ones whirl. A change to either clip thus
        // shows in three states.
        yield return Plan("hero/hero", "Idle: true", ("Idle", "hero/idle"), ("Walk", "hero/dash"), ("Walk_end", "hero/land"), ("atk01", "hero/slash"), ("atk02", "hero/whirl"), ("atk03", "hero/slash"), ("atk04", "hero/whirl"),
            ("atk05", "hero/slash"), ("atk06", "hero/whirl"), ("Wound", "hero/wound"), ("Die", "hero/fall"), ("Lose", "hero/sad"), ("Run", "hero/run"), ("Win", "hero/win"));
    }
}
