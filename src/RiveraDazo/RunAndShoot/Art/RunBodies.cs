namespace Art;

/// <summary>The hero in all his outfits, and the clips that they share.</summary>
sealed class RunBodies : Generator
{
    const string Folder = "riveradazo/runandshoot/hero/bodies/";

    internal static readonly RunHero[] all =
    [
        new("dash", "blue-dark blue", "cream", "red-dark red", "orange-dark orange", "yellow-dark yellow"),
        new("fern", "green-dark green", "brown-dark", "lime-dark lime", "yellow-dark yellow", "orange-dark orange", HeadGear.Tail),
        new("nova", "violet-dark violet", "slate", "pink-dark pink", "sky-dark sky", "slate ink", HeadGear.Helmet, "#e8a070 #f6bd8e"),
        new("fox", "cream white", "orange-dark orange", "brown-dark brown", "red-dark red", "orange-dark orange", HeadGear.Ears),
        new("coral", "pink-dark pink", "white", "teal-dark teal", "purple-dark purple", "red-dark red", HeadGear.Tail, "#ffcfa6 #ffe3c4"),
        new("bolt", "ink slate", "slate", "yellow-dark yellow", "yellow-dark yellow", "brown-dark brown", HeadGear.Band, "#9c6242 #b97a55"),
        new("frost", "sky-light white", "blue-dark", "sky-dark sky", "blue-dark blue", "grey white", HeadGear.Spikes, "#ffdcc4 #ffeadb"),
        new("ember", "ink slate", "ink", "red-dark orange", "red-dark red", "ink", HeadGear.Helmet),
        new("plum", "purple-dark purple", "violet-light", "orange-dark orange", "lime-dark lime", "purple-dark purple", HeadGear.Ears, "#c98a60 #dda57c"),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("body.mat", "shader: Figure\nvalues: {_Outline: 0.018}\n");
        yield return File("grey.mat", "shader: Figure\nkeywords: [GRAY_ON]\nvalues: {_Outline: 0.018, _Grayness: 1}\n");
        foreach ((string name, string text) in ClipText.Write(all[0].Make(), "", RunHeroMoves.All())) yield return File("clips/" + name + ".anim", text);
        foreach (RunHero hero in all)
        {
            Figure figure = hero.Make();
            yield return File(hero.name + ".mesh", figure.Mesh());
            yield return File(hero.name + ".prefab", Template(hero, figure));
        }
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    static string Template(RunHero hero, Figure figure) => $$"""
        name: {{hero.name}}
        components:
          - {type: ClipPlayer}
          - type: RunAndShootEnter.AvatarControl
            anim: $root.ClipPlayer
            palmLNode: $hand_left
            palmRNode: $hand_right
            trailGoL: $trail_left
            trailGoR: $trail_right
            avatarSkinArray: [{mode: $body, originalMat: {{Folder}}body.mat, greyMat: {{Folder}}grey.mat}]
        children:
          - id: body
            name: body
            components: [{type: SkinnedMeshRenderer, mesh: {{Folder}}{{hero.name}}.mesh, materials: [{{Folder}}body.mat], rootBone: $hips, bones: [{{string.Join(", ", figure.Bones.Select(b => "$" + b.name))}}]}]
        {{Holding(Holding(figure.Tree(), "hand_left", "trail_left"), "hand_right", "trail_right")}}
        """;

    /// <summary>Hangs a ribbon on a bone.</summary>
    static string Holding(string tree, string bone, string trail)
    {
        int at = tree.IndexOf("id: " + bone + "\n", StringComparison.Ordinal), start = tree.LastIndexOf('\n', at) + 1;
        string indent = new(' ', at - start);
        int end = tree.IndexOf('\n', tree.IndexOf("at: ", at, StringComparison.Ordinal)) + 1;
        return tree.Insert(end, $"{indent}children: [{{id: {trail}, name: {trail}, at: [0, -0.08, 0], components: [{{type: TrailRenderer, time: 0.16, startWidth: 0.3, endWidth: 0, startColor: \"#fff2b0b0\", endColor: \"#ff8a3000\"}}]}}]\n");
    }
}
