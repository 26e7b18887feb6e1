using System.Text;

namespace Art;

/// <summary>
/// A template for each level of "levels.map", which shows the gardens solved. P, B and Y are springs, small letters the trees of their
/// colour. Pipes with single lines wait turned away; those with heavy lines are fixed. Double lines are pipes that no water needs.
/// A cross is a bridge.
/// </summary>
sealed class HarnqShuiGuanNewLevels : Generator
{
    const string Folder = "riveradazo/harnqshuiguannew/", Game = "HarnqShuiGuanNew.";

    /// <summary>The last level with a hint.</summary>
    const int Beginners = 6;

    /// <summary>Degrees by which the camera looks down.</summary>
    const float Pitch = 60;

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels levels = LevelMaps(Folder);
        for (int i = 0; i < levels.Length; i++)
            yield return new GeneratedFile(Folder + "prefab/level/" + (i + 1) + ".prefab", Level(i + 1, new PipeGarden(levels[i])));
    }

    static string Text(FormattableString text) => FormattableString.Invariant(text);

    static string Level(int number, PipeGarden garden)
    {
        var tiles = new StringBuilder();
        (float x, float z) At(PipeTile tile) => (tile.Column - (garden.Wide - 1) / 2f, (garden.Deep - 1) / 2f - tile.Row);
        foreach (PipeTile tile in garden.Tiles)
        {
            (float x, float z) = At(tile);
            string id = Id(tile), set = Set(garden, tile);
            tiles.Append(Text($"      - {{id: {id}, from: {Folder}{tile.Template}.prefab, at: [{x}, 0, {z}], turn: [0, {tile.Start * 90}, 0]{set}}}\n"));
        }
        if (number <= Beginners)
        {
            // The first pipe after a spring: the water is to be seen as soon as it is right.
            (float x, float z) = At(garden.Tiles.First(tile => tile.Taps > 0 && garden.IsAtSpring(tile)));
            tiles.Append(Text($"      - {{name: Rookie, active: false, at: [{x}, 0.5, {z}], turn: [{Pitch}, 0, 0], scale: [0.0048, 0.0048, 0.0048], components: [{{type: Canvas, mode: World, sortingOrder: 50}}], children: [{{name: Image, from: riveradazo/common/hand.prefab}}]}}\n"));
        }
        float half = garden.Deep / 2f, far = Distance(garden.Wide / 2f, half), front = -0.232f * far;
        (float sin, float cos) = MathF.SinCos(Pitch * MathF.PI / 180);
        return Text($$"""
            from: {{Folder}}level.prefab
            set:
              $camera: {at: [0, {{far * sin}}, {{-far * cos}}], turn: [{{Pitch}}, 0, 0]}
              $back: {at: [0, 0, {{half + 0.9f}}]}
              $front: {at: [0, 0, {{front}}]}
              $can: {at: [{{-0.095f * far}}, -0.15, {{(front - half) / 2}}]}
              $gnome: {at: [{{0.105f * far}}, -0.15, {{(front - half) / 2}}]}
              $board:
                children:

            """) + tiles;
    }

    /// <summary>From so far the whole board is in sight, its near corners too, with room above for the level's name.</summary>
    static float Distance(float halfWide, float halfDeep)
    {
        const float Across = 0.15f, Down = 0.22f, Nearest = 11.5f;
        (float sin, float cos) = MathF.SinCos(Pitch * MathF.PI / 180);
        return MathF.Max(Nearest, halfDeep * cos + MathF.Max((halfWide + 0.25f) / Across, (halfDeep + 0.4f) * sin / Down));
    }

    static string Id(PipeTile tile) => "t" + tile.Row + "_" + tile.Column;

    static string Set(PipeGarden garden, PipeTile tile)
    {
        if (tile.Template == "source") return $", set: {{$head.{Game}waterstart: {{startcolor: \"{tile.Color}\"}}}}";
        if (tile.Template == "bridge" || !tile.IsFixed) return "";
        if (tile.Template != "tree")
            return $", set: {{$root: {{tag: Untagged}}, $root.MeshRenderer: {{mesh: {Folder}stone.mesh}}}}, components: [{{type: {Game}Stuck, shaken: ${Id(tile)}/channel.Transform, sound: sound/tick.wav}}]";
        PipeTile spring = garden.SpringOf(tile);
        // Trees look at the player, wherever their pipe comes from.
        return $", set: {{$head.{Game}headofrays: {{sourceofwaterforcolor: ${Id(spring)}/head.{Game}waterstart}}, $tree: {{turn: [0, {-tile.Start * 90}, 0]}}, $pot.MeshRenderer: {{materials: [{Folder}{tile.Look}.mat]}}, $leaves.MeshRenderer: {{materials: [{Folder}{tile.Look}crown.mat]}}, $burst.ParticleSystem: {{startColor: \"{tile.Color}\"}}}}";
    }
}
