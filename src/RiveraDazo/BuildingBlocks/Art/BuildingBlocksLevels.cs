/*
 * Turns the text of the level map into prefab files: one for each level, and one that lists the
 * hint pictures. Read cuts the map into levels, Make hands them to Level, and Level writes their
 * parts as children, with Block for the longer entry of a block. BuildingBlocksSprites draws its
 * hints from the same Read, so the numbers of levels and hints agree.
 */
using System.Text;

namespace Art;

/// <summary>The levels of the building blocks.</summary>
public sealed class BuildingBlocksLevels : Generator
{
    const string Folder = "riveradazo/buildingblocks/", Sprites = Folder + "sprites.png$";

    /// <summary>Where the ground ends, deep in the river.</summary>
    const float Deep = -2.4f;

    /// <summary>From the feet of the bear to its middle.</summary>
    const float BearFeet = 0.45f;

    /// <summary>
    /// Keeps the decimal point in every culture; a decimal comma would split one number into two
    /// within a list.
    /// </summary>
    static string Text(FormattableString text) => FormattableString.Invariant(text);

    /// <summary>
    /// An empty line parts two levels. Trim removes a line break left over where more than one
    /// empty line stands between them.
    /// </summary>
    public static ToyLevel[] Read(string map) => map.Split("\n\n", StringSplitOptions.RemoveEmptyEntries).Select(level => new ToyLevel(level.Trim('\n').Split('\n'))).ToArray();

    public override IEnumerable<GeneratedFile> Make()
    {
        ToyLevel[] levels = Read(LevelMap(Folder));
        for (int i = 0; i < levels.Length; i++)
            yield return new GeneratedFile(Folder + "levels/level" + (i + 1) + ".prefab", Level(levels[i], isFirst: i == 0));
        // The names hint1, hint2 and so on must match those that BuildingBlocksSprites gives its
        // pictures.
        yield return new GeneratedFile(Folder + "tipmanager.prefab", "name: TipManager\ncomponents: [{type: BuildingBlocks.TipManager, levelImage: ["
            + string.Join(", ", Enumerable.Range(1, levels.Length).Select(i => $"{Folder}hint{i}.png$hint{i}")) + "]}]\n");
    }

    static string Level(ToyLevel level, bool isFirst)
    {
        var text = new StringBuilder("name: Level\nchildren:\n");
        foreach ((float left, float right, float top) in level.grounds)
        {
            // A top of 0.6 gives a height of 3 and a middle at -0.9. The picture is 0.06 larger
            // than the collider, so neighbours seem to touch.
            float wide = right - left, high = top - Deep;
            text.Append(Text($"  - {{name: ground, at: [{(left + right) / 2}, {(top + Deep) / 2}, 0], components: [{{type: SpriteRenderer, sprite: {Sprites}ground, drawing: Sliced, size: [{wide + 0.06f}, {high + 0.06f}], sortingOrder: 2}}, {{type: BoxCollider2D, size: [{wide}, {high}], friction: 0.8}}]}}\n"));
            // On a ground from 0 to 1, flowers stand at 0.25 and 0.67; the next, at 1.09, would be
            // past the edge.
            for (float x = left + 0.25f; x < right - 0.2f; x += 0.42f)
                text.Append(Text($"  - {{name: flower, at: [{x}, {top + 0.1f}, 0], components: [{{type: SpriteRenderer, sprite: {Sprites}lavender, sortingOrder: 1}}]}}\n"));
        }
        foreach ((float x, float y, float width, float degrees) in level.shelves)
            text.Append(Text($"  - {{name: shelf, at: [{x}, {y}, 0], turn: [0, 0, {degrees}], components: [{{type: SpriteRenderer, sprite: {Sprites}shelf, drawing: Sliced, size: [{width}, 0.2], sortingOrder: 3}}, {{type: BoxCollider2D, size: [{width}, 0.16], friction: 0.6}}]}}\n"));
        foreach ((float x, float y, float size) in level.stones)
            text.Append(Text($"  - {{from: {Folder}stone.prefab, at: [{x}, {y}, 0], scale: [{size}, {size}, 1]}}\n"));
        for (int i = 0; i < level.blocks.Count; i++) text.Append(Block(level.blocks[i], i + 1));
        text.Append(Text($"  - {{from: {Folder}bear.prefab, at: [{level.bear}, {level.TopAt(level.bear) + BearFeet}, 0]}}\n"));
        text.Append(Text($"  - {{from: {Folder}honey.prefab, at: [{level.honey}, {level.TopAt(level.honey)}, 0]}}\n"));
        // The guide refers to block1, block2 and the two places by id, so the first level needs at
        // least two blocks.
        if (!isFirst) return text.ToString();
        for (int i = 0; i < 2; i++) text.Append(Text($"  - {{id: place{i + 1}, name: place, at: [{level.blocks[i].ToX}, {level.blocks[i].ToY}, 0]}}\n"));
        text.Append($"  - {{from: {Folder}guide.prefab, set: {{$root.BuildingBlocks.Guide: {{block1: $block1, block2: $block2, blockpos1: $place1.Transform, blockpos2: $place2.Transform}}}}}}\n");
        return text.ToString();
    }

    static string Block(ToyBlock block, int number)
    {
        string corners = string.Join(", ", block.Corners.Select(corner => Text($"[{corner.x}, {corner.y}]")));
        // With two dollar signs single braces stay text. The empty last line ends the entry with a
        // line break, so the next child starts on its own line. The mass grows with the area but
        // stays at 0.6 or more: 0.5 by 0.5 gives 1, while 0.3 by 0.4 would give 0.48 and gets 0.6.
        return Text($$"""
              - id: block{{number}}
                name: {{block.Form}}
                layer: L12
                at: [{{block.FromX}}, {{block.FromY}}, 0]
                components:
                  - {type: SpriteRenderer, sprite: {{Sprites}}{{block.Sprite}}, sortingOrder: 20}
                  - {type: PolygonCollider2D, isTrigger: true, friction: 0.8, paths: [{points: [{{corners}}]}]}
                  - {type: Body2D, gravityScale: 0, mass: {{MathF.Max(0.6f, block.Width * block.Height * 4)}}, angularDrag: 1}
                  - {type: BuildingBlocks.Block, cuo: $wrong{{number}}}
                children:
                  - id: wrong{{number}}
                    name: wrong
                    active: false
                    components: [{type: SpriteRenderer, sprite: {{Sprites}}{{block.Sprite}}, color: "#f14d4cb0", sortingOrder: 21}]
                    children: [{from: {{Folder}}wrong.prefab}]

            """);
    }
}
