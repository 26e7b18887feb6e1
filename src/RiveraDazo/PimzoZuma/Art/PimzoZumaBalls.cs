/*
 * Writes six small text files for each colour: a material and a prefab for the ball, the same pair
 * for paint, and prefabs for the burst and the dab. The prefabs build on shared templates and
 * change only colours or materials. They find the materials by Folder and name, so a material's
 * name must change in both places.
 */
namespace Art;

/// <summary>Templates and materials for balls of five colours, with what they burst into.</summary>
sealed class PimzoZumaBalls : Generator
{
    const string Folder = "riveradazo/pimzozuma/balls/";

    /// <summary>The ball, its marks, and its splinters.</summary>
    static readonly (string color, string other)[] colors = [("#f2364f", "#ffd9dd"), ("#ffc414", "#ff7a1a"), ("#2fbf57", "#d8ff8a"), ("#25a5f5", "#e2fbff"), ("#a34bea", "#ffb5f2")];

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((int i, (string color, string other)) in colors.Index())
        {
            int number = i + 1;
            // File names count from 1 but _Pattern from 0: the third colour is color3.mat with
            // pattern 2. In these strings only three braces together insert a value; single ones
            // belong to the written text.
            yield return Text($"color{number}.mat", $$$"""
                shader: riveradazo/pimzozuma/ball.shader
                values: {_Color: "{{{color}}}", _Other: "{{{other}}}", _Pattern: {{{i}}}}

                """);
            yield return Text($"ball{number}.prefab", $$$"""
                from: riveradazo/pimzozuma/ball.prefab
                set: {$skin.MeshRenderer: {materials: [{{{Folder}}}color{{{number}}}.mat]}}
                """);
            // Paint turns the roles round: white is the main colour, and the ball's colour goes to
            // _Other.
            yield return Text($"paint{number}.mat", $$$"""
                shader: riveradazo/pimzozuma/ball.shader
                values: {_Color: white, _Other: "{{{color}}}", _Pattern: 7}

                """);
            yield return Text($"paint{number}.prefab", $$$"""
                from: riveradazo/pimzozuma/ball.prefab
                set: {$skin.MeshRenderer: {materials: [{{{Folder}}}paint{{{number}}}.mat]}}
                """);
            yield return Text($"burst{number}.prefab", $$$"""
                from: riveradazo/pimzozuma/burst.prefab
                set: {$root.ParticleSystem: {colors: ["{{{color}}}", "{{{other}}}", white]}, $ring.ParticleSystem: {startColor: "{{{color}}}"}}
                """);
            yield return Text($"dab{number}.prefab", $$$"""
                from: riveradazo/pimzozuma/dab.prefab
                set: {$root.ParticleSystem: {startColor: "{{{color}}}"}}
                """);
        }
    }

    static GeneratedFile Text(string name, string text) => new(Folder + name, text);
}
