/*
 * Writes the files each monster needs: a mesh, one animation file per clip and a prefab that ties
 * them together, plus one material they share. Make goes through the table, draws the figure once
 * and uses it for the mesh, the clips and the bone tree, so that all three agree. The clip paths
 * gathered on the way go to Template last.
 */
namespace Art;

/// <summary>Each monster's mesh, clips and body.</summary>
sealed class RunMonsters : Generator
{
    const string Folder = "riveradazo/runandshoot/monsters/bodies/";

    /// <summary>
    /// The name becomes the file name and is also what BlowOf looks up. A renamed monster gets 0
    /// from there, and its attack loses the OnBlow event without any error.
    /// </summary>
    static readonly (string name, Func<Figure> draw, Func<IEnumerable<Motion>> moves)[] all =
    [
        ("walker", RunMonsterFigures.Walker, RunMonsterMoves.Walker),
        ("soldier", RunMonsterFigures.Soldier, RunMonsterMoves.Soldier),
        ("elite", RunMonsterFigures.Elite, RunMonsterMoves.Elite),
        ("archer", RunMonsterFigures.Archer, RunMonsterMoves.Thrower),
        ("bombardier", RunMonsterFigures.Bombardier, RunMonsterMoves.Thrower),
        ("dice", RunMonsterFigures.Dice, RunMonsterMoves.Dice),
        ("king", RunMonsterFigures.King, RunMonsterMoves.King),
        ("magician", RunMonsterFigures.Magician, RunMonsterMoves.Magician),
        ("goose", RunMonsterFigures.Goose, RunMonsterMoves.Chaser),
        ("thief", RunMonsterFigures.Thief, RunMonsterMoves.Chaser),
        ("racer", () => RunMonsterFigures.Car("orange-dark orange"), RunMonsterMoves.Chaser),
        ("getaway", () => RunMonsterFigures.Car("violet-dark violet"), RunMonsterMoves.Chaser),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("body.mat", "shader: Figure\nvalues: {_Outline: 0.03}\n");
        foreach ((string name, Func<Figure> draw, Func<IEnumerable<Motion>> moves) in all)
        {
            Figure figure = draw();
            yield return File(name + ".mesh", figure.Mesh());
            string clips = "";
            foreach ((string clip, string text) in ClipText.Write(figure, "alarm* 0; wince* 0; shout* 0", moves()))
            {
                double blow = RunMonsterMoves.BlowOf(name, clip);
                string path = name + "/" + clip + ".anim";
                // Template splits this text at ", " to find the first clip, so the separator must
                // stay the same in both places.
                clips += (clips.Length == 0 ? "" : ", ") + Folder + path;
                yield return File(path, text + (blow > 0 ? "events: [{at: " + Figure.Text(blow) + ", call: OnBlow}]\n" : ""));
            }
            yield return File(name + ".prefab", Template(name, figure, clips));
        }
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <summary>
    /// Only the first line of the bone tree takes its place from this template; Tree has to bring
    /// the indentation of the others itself.
    /// </summary>
    static string Template(string name, Figure figure, string clips) => $$"""
        name: {{name}}
        components: [{type: ClipPlayer, clip: {{clips.Split(", ")[0]}}, clips: [{{clips}}]}, {type: RunAndShootEnter.MonsterBlow}]
        children:
          - id: skin
            name: skin
            components: [{type: SkinnedMeshRenderer, mesh: {{Folder}}{{name}}.mesh, materials: [{{Folder}}body.mat], rootBone: $hips, bones: [{{string.Join(", ", figure.Bones.Select(b => "$" + b.name))}}]}]
        {{figure.Tree()}}
        """;
}
