/*
 * Turns each hero into a simplified mesh, tables of baked movement and the materials, assets and
 * prefabs that use them. Make writes mesh and clips as text, reads them back as engine objects and
 * lets BakedFigure walk through them. The order of states ties everything together: the clips are
 * baked in it, and Copies, Unit and the flock's clip list all match state and clip by index.
 */
using System.Globalization;
using System.Text;
using Engine;

namespace Packer.Figures;

/// <summary>
/// The actors as crowds: simple bodies, with their movements baked into tables of numbers, so that a shader can pose thousands.
/// art/crowds/NAME.asset is drawn by batches, NAME.prefab is a unit with an object of its own, and NAME/skin.prefab with
/// NAME/clips.asset is a flock that bends its bones itself.
/// </summary>
sealed class CrowdGenerator : Generator
{
    /// <summary>
    /// Keep this even: points are baked for every second frame, and Copies halves the rate in whole
    /// numbers.
    /// </summary>
    const int FramesPerSecond = 30;
    const double Detail = 0.5;

    /// <summary>Nobody sees smaller things from afar.</summary>
    const string Merged = "merge: 0.07\n";

    /// <summary>Units count their states in this order. What comes after an attack stands; the dead stay so.</summary>
    static readonly (string state, string clip, int next)[] states = [("Stand", "idle", -1), ("Dead", "death", -1), ("Run", "run", -1), ("Attack", "attack", 0)];

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (Hero hero in HeroGenerator.all)
        {
            Figure figure = hero.Make(Detail);
            string folder = "art/crowds/" + hero.Name + "/", mesh = Merged + figure.Mesh();
            // Every hero's motions must include idle, death, run and attack, each name once: a
            // double name fails here, a missing one at the lookup below.
            Dictionary<string, string> clips = ClipText.Write(figure, Motions.Stance(hero.Moves), Motions.Of(hero.Moves)).ToDictionary(c => c.name, c => c.text);
            // Read from the very text that is written as body.mesh, so that the columns of the
            // points and skin tables match the vertices of the finished mesh, merging included.
            var baked = new BakedFigure(figure, (Mesh)Read(new MeshReader(), mesh, "body.mesh"));
            foreach ((_, string clip, _) in states) baked.Bake((Clip)Read(new ClipReader(), clips[clip], clip + ".anim"), FramesPerSecond);

            yield return new(folder + "body.mesh", mesh);
            yield return new GeneratedFile(folder + "points.numbers", baked.Points());
            yield return new GeneratedFile(folder + "bones.numbers", baked.Bones());
            yield return new GeneratedFile(folder + "skin.numbers", baked.Skin());
            // Role and plain copies read finished points. The unit reads bones and skin and poses
            // itself in the shader, while the flock needs only the skin table, as its bones come
            // from elsewhere.
            yield return new(folder + "role.mat", "shader: resources/effects/role-copies.shader\nvalues: {_AnimTexture: " + folder + "points.numbers}\n");
            yield return new(folder + "plain.mat", "shader: resources/effects/baked-copies.shader\nvalues: {_AnimTexture: " + folder + "points.numbers}\n");
            yield return new(folder + "unit.mat", "shader: resources/effects/unit.shader\nvalues: {_AnimTex: " + folder + "bones.numbers, _Skin: " + folder + "skin.numbers}\n");
            yield return new(folder + "flock.mat", "shader: resources/effects/flock.shader\nvalues: {_Skin: " + folder + "skin.numbers}\n");
            yield return new("art/crowds/" + hero.Name + ".asset", Copies(folder, "role.mat", baked));
            yield return new(folder + "plain.asset", Copies(folder, "plain.mat", baked));
            yield return new("art/crowds/" + hero.Name + ".prefab", Unit(hero.Name, folder, baked));
            // Counts steps, not frames: a clip of one second is baked as 31 frames, both ends
            // included, and gives 30 here. The start is a row of the bones table.
            yield return new(folder + "clips.asset", "type: GPUAnimConfiguration\nmodelName: " + hero.Name + "\nanimationInfos:\n" + string.Concat(baked.Clips.Select((c, i) =>
                $"  - {{name: {states[i].state}, start: {c.start}, frameCount: {c.frames - 1}, frameRate: {FramesPerSecond}}}\n")));
            // The bones are listed in the order of figure.Bones, because the mesh's weights and
            // bind poses count them that way; BakedFigure's own order, parents first, would bend
            // the wrong parts.
            yield return new(folder + "skin.prefab", $$"""
                name: skin
                children:
                  - id: body
                    name: body
                    components:
                      - {type: SkinnedMeshRenderer, mesh: {{folder}}body.mesh, materials: [{{folder}}flock.mat], rootBone: $hips, bones: [{{string.Join(", ", figure.Bones.Select(b => "$" + b.name))}}]}
                {{figure.Tree()}}
                """);
        }
    }

    static EngineObject Read(AssetReader reader, string text, string path) => reader.Read(new AssetSource { path = path, node = YamlText.Read(text, path) });

    static string Copies(string folder, string material, BakedFigure baked)
    {
        var text = new StringBuilder("type: InstancedVAT.InstanceVATPrefabV2\nmesh: " + folder + "body.mesh\nmaterial: " + folder + material + "\n");
        text.Append("boneCount: ").Append(baked.BoneCount).Append("\ndefaultStateNameHash: ").Append(Animator.Hash(states[0].state)).Append("\nstates:\n");
        // The state's index doubles as its clip's index, which holds only while Make bakes one
        // clip for each state in turn.
        for (int i = 0; i < states.Length; i++) text.Append("  - {stateName: ").Append(states[i].state).Append(", stateNameHash: ").Append(Animator.Hash(states[i].state)).Append(", clipIndex: ").Append(i).Append("}\n");
        text.Append("clips:\n");
        // Here start is the third value, the first row in the points table, not in the bones
        // table. With 31 frames a clip fills 16 point rows and lasts (31 - 1) / 30 = 1 second at
        // 15 rows a second. The invariant culture keeps a decimal comma from splitting the entry.
        foreach ((_, int frames, int start, bool loop) in baked.Clips)
            text.Append("  - {offsetRows: ").Append(start).Append(", durationTime: ").Append(((frames - 1f) / FramesPerSecond).ToString(CultureInfo.InvariantCulture)).Append(", isLooping: ").Append(loop ? "true" : "false").Append(", fps: ").Append(FramesPerSecond / 2).Append("}\n");
        return text.ToString();
    }

    /// <summary>
    /// Unlike Copies, this counts in rows of the bones table, so it takes all frames and the full
    /// start. Inserted lines get no indentation from the raw string, so each animation brings its
    /// own six spaces.
    /// </summary>
    static string Unit(string name, string folder, BakedFigure baked) => $$"""
        name: {{name}}
        components:
          - type: GPUAnimationBaker.Engine.GpuAnimatorBehaviour
            totalNbrOfFrames: {{baked.Clips.Sum(c => c.frames)}}
            stateNames: [{{string.Join(", ", states.Select(s => s.state))}}]
            animations:
        {{string.Join("\n", baked.Clips.Select((c, i) => $"      - {{startFrameIndex: {c.start}, nbrOfFramesPerSample: {c.frames}, loop: {(c.loop ? "true" : "false")}, nextStateIndex: {states[i].next}}}"))}}
        children:
          - name: body
            components:
              - {type: MeshRenderer, mesh: {{folder}}body.mesh, materials: [{{folder}}unit.mat], shadowCasting: Off}
        """;
}
