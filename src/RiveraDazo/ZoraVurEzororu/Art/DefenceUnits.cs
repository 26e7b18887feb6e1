using ZoraVurEzororu;

namespace Art;

/// <summary>The templates of all soldiers.</summary>
sealed class DefenceUnits : Generator
{
    const string Folder = DefenceBoard.Folder;

    public override IEnumerable<GeneratedFile> Make()
    {
        Profession[] all = Enum.GetValues<Profession>();
        foreach (Profession profession in all) yield return DefenceBoard.File($"units/{profession}.prefab", Unit(profession));
        foreach ((int i, Profession[] some) in all.Chunk(9).Index()) yield return DefenceBoard.List("ab_character" + (i + 1), some.Select(profession => $"{Folder}units/{profession}.prefab"));
    }

    // Still without parts that move.
    static string Unit(Profession profession) => $$"""
        name: Character_{{profession}}
        layer: L15
        components: [{type: ZoraVurEzororu.Character, profession: {{profession}}, Model_Blue: $blue, Model_Red: $red, model: $model, selfCollider2D: $root.CircleCollider2D}, {type: ZoraVurEzororu.{{profession}}Attack}, {type: CircleCollider2D, radius: 0.25}]
        children:
          - id: model
            name: model
            children:
              - {id: blue, name: blue, at: [0, 0.3, 0], components: [{type: SpriteRenderer, sprite: "art/kit.png$shield", color: "#3d8bff", drawing: Sliced, size: [0.6, 0.6], sortingOrder: 5}]}
              - {id: red, name: red, active: false, at: [0, 0.3, 0], components: [{type: SpriteRenderer, sprite: "art/kit.png$shield", color: "#f2463f", drawing: Sliced, size: [0.6, 0.6], sortingOrder: 5}]}

        """;
}
