/*
 * Writes the text of the block prefabs: one template for each length from one to five cells, and
 * one root object that lists them with their textures. Make hands them out as generated files;
 * Block fills the template for a length, and Blocks builds the list, whose last part is appended
 * line by line. The paths in the text have to match the names under which FallingUnblockCats
 * paints its pictures, and the fur count is read from there, so the two change together.
 */
using System.Text;

namespace Art;

/// <summary>The templates of cats from one to five cells, and the list of all their looks.</summary>
sealed class FallingUnblockBlocks : Generator
{
    const string Folder = "riveradazo/fallingunblock/";

    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    public override IEnumerable<GeneratedFile> Make() => [.. Enumerable.Range(1, 5).Select(cells => File($"block{cells}.prefab", Block(cells))), File("blocks.prefab", Blocks())];

    /// <summary>
    /// Calls text with 0 up to count - 1 and joins the results: a count of 3 with "$box" + i gives
    /// $box0, $box1, $box2.
    /// </summary>
    static string Each(int count, Func<int, string> text, string between = ", ") => string.Join(between, Enumerable.Range(0, count).Select(text));

    /// <summary>
    /// Cell i sits at x = i, so the origin of a block is the centre of its leftmost cell.
    /// BlockController relies on this when it places a block by its first column.
    /// </summary>
    static string Block(int cells)
    {
        // Halfway between the first and the last cell: 4 cells give 1.5. The invariant format
        // writes a point, as a decimal comma would split the position into one number more.
        string middle = FormattableString.Invariant($"{(cells - 1) / 2f}"), box = $"shape: Box, box: [{cells}, 0.6, 0.1], inWorld: true";
        // Two dollar signs make double braces the holes, so single braces stay as text. Values
        // such as $body point to the child with that id below, so an id and its mentions change
        // together. The boxes are written twice from the same count, as references and as
        // children; with 2 cells both run from box0 to box1. Most particle counts grow with the
        // length: the bits burst with 6 for one cell and 30 for five.
        return $$"""
            name: Block{{cells}}
            layer: L12
            components:
              - type: FallingUnblock.BlockObj
                blockType: {{cells}}
                block: $place.SpriteRenderer
                blockCube: $body
                chain: $chain
                outLine: $frame
                boxObjs: [{{Each(cells, i => "$box" + i)}}]
                fx_xg: $glow
                fx_yanwu: $smoke
                fx_block_crack: $glee
                fx_block_broken: $bits.ParticleSystem
                fx_broken_chain: $links.ParticleSystem
                fx_broken_same_color: $burst.ParticleSystem
                fx_block_connect_special: $flash.ParticleSystem
                fx_block_special: $special.ParticleSystem
            children:
              - {id: place, name: Place, at: [{{middle}}, 0, 0], components: [{type: SpriteRenderer, sprite: {{Folder}}sprites.png$place, drawing: Sliced, size: [{{cells - 0.1f}}, 0.86], color: "#a0705a60", sortingOrder: 1}]}
              - {id: body, name: BlockImage_Cube, layer: L12, at: [{{middle}}, 0, -0.1], scale: [{{cells}}, 1, 1], components: [{type: MeshRenderer, mesh: art/shapes/quad.mesh, materials: [{{Folder}}cat.mat], sortingOrder: 10}, {type: BoxCollider2D, isTrigger: true}]}
              - name: Boxes
                children: [{{Each(cells, i => $"{{id: box{i}, name: Box, at: [{i}, 0, 0], components: [{{type: BoxCollider2D, isTrigger: true}}]}}")}}]
              - {id: chain, name: Chain, active: false, at: [{{middle}}, 0, 0], components: [{type: SpriteRenderer, sprite: art/kit.png$lock, color: "#525a70", sortingOrder: 13}, {type: ClipPlayer, clip: {{Folder}}pulse.anim, playOnEnable: false}]}
              - {id: frame, name: Outline, active: false, at: [{{middle}}, 0, 0], components: [{type: SpriteRenderer, sprite: {{Folder}}sprites.png$frame, drawing: Sliced, size: [{{cells + 0.16f}}, 1.16], color: "#fc8731", sortingOrder: 14}, {type: TweenPlayer, kind: Scale, to: [1.05, 1.12, 1], seconds: 0.45, ease: QuadInOut, loops: -1, backAndForth: true}]}
              - id: glee
                name: Glee
                active: false
                children: [{{Each(cells, i => $"{{at: [{i}, 0, -0.2], components: [{{type: MeshRenderer, mesh: art/shapes/quad.mesh, materials: [{Folder}bit.mat], sortingOrder: 12}}]}}")}}]
              - {id: bits, name: Bits, active: false, at: [{{middle}}, 0, 0], components: [{type: ParticleSystem, playOnStart: false, loop: false, duration: 0.3, rate: 0, bursts: [{count: {{cells * 6}}}], lifetime: [0.5, 1], speed: [1.2, 4], size: [0.2, 0.46], sizeOverLife: [[0, 1], [0.7, 0.9], [1, 0]], gravity: 0.6, turn: [-40, 40], spin: [-160, 160], {{box}}, materials: [{{Folder}}bit.mat], sortingOrder: 110}]}
              - id: glow
                name: Glow
                active: false
                at: [{{middle}}, 0, 0]
                components: [{type: ParticleSystem, loop: false, duration: 0.3, rate: 0, bursts: [{count: {{cells * 4}}}], lifetime: [0.6, 1.2], speed: [2, 5.5], size: [0.25, 0.5], sizeOverLife: [[0, 1], [0.7, 0.9], [1, 0]], gravity: 0.3, spin: [-200, 200], {{box}}, materials: [{{Folder}}bit.mat], sortingOrder: 111}]
              - {id: smoke, name: Smoke, active: false, at: [{{middle}}, 0, 0], components: [{type: ParticleSystem, loop: false, duration: 0.3, rate: 0, bursts: [{count: {{cells * 3}}}], lifetime: [0.5, 1], speed: [0.2, 0.8], size: [0.4, 0.8], gravity: -0.1, startColor: "#ffffff90", sizeOverLife: [[0, 0.5], [1, 1.2]], colorOverLife: [[0, white], [1, "#ffffff00"]], {{box}}, sprite: art/kit.png$glow, sortingOrder: 109}]}
              - {id: links, name: Links, active: false, at: [{{middle}}, 0, 0], components: [{type: ParticleSystem, playOnStart: false, loop: false, duration: 0.3, rate: 0, bursts: [{count: 8}], lifetime: [0.4, 0.8], speed: [1, 3], size: [0.1, 0.2], gravity: 1, startColor: "#8d93a8", {{box}}, sprite: art/kit.png$ring, sortingOrder: 112}]}
              - {id: burst, name: Burst, active: false, at: [{{middle}}, 0, 0], components: [{type: ParticleSystem, playOnStart: false, loop: false, duration: 0.3, rate: 0, bursts: [{count: 10}], lifetime: [0.3, 0.6], speed: [1, 3], size: [0.2, 0.4], {{box}}, sprite: art/kit.png$star, sortingOrder: 112}]}
              - {id: flash, name: Flash, active: false, at: [{{middle}}, 0, 0], components: [{type: ParticleSystem, playOnStart: false, loop: false, duration: 0.4, rate: {{cells * 30}}, lifetime: [0.3, 0.5], speed: [0.2, 1], size: [0.25, 0.5], sizeOverLife: [[0, 0], [0.3, 1], [1, 0]], colors: ["#f14d4c", "#ffcd56", "#44c166", "#47c0ef", "#b263de"], {{box}}, sprite: art/kit.png$glow, sortingOrder: 108}]}
              - {id: special, name: Special, active: false, at: [{{middle}}, 0, 0], components: [{type: ParticleSystem, rate: {{cells * 2}}, lifetime: [0.5, 0.9], speed: [0, 0.2], size: [0.14, 0.3], sizeOverLife: [[0, 0], [0.4, 1], [1, 0]], shape: Box, box: [{{cells}}, 0.9, 0.1], sprite: art/kit.png$star, sortingOrder: 15}]}
            """;
    }

    /// <summary>
    /// The prefabs are listed from one cell to five because CreateBlock picks them by width - 1.
    /// </summary>
    static string Blocks()
    {
        int furs = FallingUnblockCats.Furs.Length;
        // The empty line at the end of the template leaves a line break after blockBrokenColors,
        // so that the first appended entry starts on its own line.
        var text = new StringBuilder($$"""
            name: Blocks
            components:
              - type: FallingUnblock.PrefabManager
                blocks: [{{Each(5, i => $"{Folder}block{i + 1}.prefab")}}]
                textEffectPrefab: {{Folder}}combo.prefab
              - type: FallingUnblock.BlockController
                blockContainer: $root
                crackTextures: [{{Each(3, i => $"{Folder}bits/glee{i + 1}.png")}}]
                grayTextures: {{Folder}}bits/dust.png
                blockBrokenColors:

            """);
        string stars = $"[{Folder}bits/star.png, {Folder}bits/heart.png, {Folder}bits/star.png]";
        // One entry for each fur, in the order of Furs, which is also the order of the looks. Six
        // spaces put it inside blockBrokenColors.
        for (int i = 0; i < furs; i++) text.Append($"      - {{textures: [{Folder}bits/paw{i}.png, {Folder}bits/fluff{i}.png, {Folder}bits/paw{i}.png], xgTextures: {stars}}}\n");
        // The rainbow's entry comes last, at index 6, as its look does.
        text.Append($"      - {{textures: {stars}, xgTextures: {stars}}}\n");
        // Four spaces end the colour list and return to the fields of the controller. One look
        // more than there are furs puts the rainbow last, where CreateBlock picks it; two cells
        // give cats/2-0.png up to cats/2-6.png.
        for (int cells = 1; cells <= 5; cells++) text.Append($"    block_{cells}_type_tex: [{Each(furs + 1, look => $"{Folder}cats/{cells}-{look}.png")}]\n");
        return text.ToString();
    }
}
