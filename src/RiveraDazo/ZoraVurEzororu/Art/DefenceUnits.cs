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
    static string Unit(Profession profession)
    {
        string Side(string id, string color) => $$"""{id: {{id}}, name: {{id}}, children: [{name: rig, children: [{name: body, at: [0, 0.32, 0], components: [{type: SpriteRenderer, sprite: "art/kit.png${{Sign(profession)}}", color: "{{color}}", drawing: Sliced, size: [0.62, 0.62], sortingOrder: 5}]}]}], components: [{type: Animator, plan: {{Folder}}units/motion/soldier.animator}]}""";
        return $$"""
            name: Character_{{profession}}
            layer: L15
            components: [{type: ZoraVurEzororu.Character, profession: {{profession}}, Model_Blue: $blue, Model_Red: $red, model: $model, shadow: $shade.SpriteRenderer, selfCollider2D: $root.CircleCollider2D, LifebarGameObject: $life, lifebarImage: $left.Image}, {type: ZoraVurEzororu.{{profession}}Attack}, {type: CircleCollider2D, radius: 0.25}]
            children:
              - {id: shade, name: shade, at: [0, 0, 0], components: [{type: SpriteRenderer, sprite: art/kit.png$shadow, color: "#0000006d", drawing: Sliced, size: [0.6, 0.2], sortingOrder: 1}]}
              - id: model
                name: model
                children:
                  - {{Side("blue", "#3d8bff")}}
                  - {{Side("red", "#f2463f")}}
              - id: life
                name: life
                at: [0, 0.85, 0]
                size: [0.56, 0.09]
                components: [{type: Canvas, mode: World, sortingOrder: 24}]
                children:
                  - {name: ground, anchors: [0, 0, 1, 1], components: [{type: Image, color: "#332947", raycastTarget: false}]}
                  - {id: left, name: left, anchors: [0, 0, 1, 1], components: [{type: Image, sprite: art/kit.png$panel-small, this.type: Filled, fillMethod: Horizontal, raycastTarget: false}]}

            """;
    }

    static string Sign(Profession profession) => (int)profession >= (int)Profession.Boss1 ? "gear" : ((int)profession / 3) switch { 0 => "sword", 1 => "next", 2 => "shield", 3 => "star", _ => "heart" };
}
