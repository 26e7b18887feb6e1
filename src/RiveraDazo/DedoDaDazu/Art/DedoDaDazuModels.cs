using DedoDaDazu;

namespace Art;

/// <summary>A kind of fighter: who looks like it, and how it attacks.</summary>
/// <param name="attack">The component that swings, with its fields.</param>
/// <param name="parts">What the attack needs of its own, below the arm.</param>
/// <param name="bulk">Of the body.</param>
/// <param name="plan">How it moves.</param>
sealed record DedoDaDazuModel(string name, PropName[] units, string attack, string parts = "", float bulk = 1, string plan = "fighter");

/// <summary>
/// The templates of fighters, of units, and of what lies on the boards. All fighters have the same parts, so that one set of
/// clips moves them: two legs, a body with a head and an arm; body and head are there in blue and in red.
/// </summary>
sealed class DedoDaDazuModels : Generator
{
    const string Folder = DedoDaDazuLevels.Folder, Sprites = Folder + "sprites.png$";

    const string Slash = "attackEffect: $slash, ", SlashPart = ", {id: slash, from: riveradazo/common/fighters/slash.prefab, at: [-0.35, 0.1, 0]}";

    internal static readonly DedoDaDazuModel[] all =
    [
        new("Infantry", [PropName.Player_1], "type: DedoDaDazu.InfantryAttack, " + Slash, SlashPart),
        new("Warrior", [PropName.Player_2, PropName.Enemy_1], "type: DedoDaDazu.Infantry2WarriorAttack, " + Slash, SlashPart, 1.1f),
        new("Archer", [PropName.Player_3, PropName.Enemy_2],
            $"type: DedoDaDazu.ArcherAttack, attackAudio: ArrowAttack, arrowInitialPos: $nocked, arrowAnimation: $nocked, arrow: {Folder}effects/arrow.prefab, fireArrowDelay: 0.45, ",
            ", {id: nocked, name: nocked, at: [-0.1, 0, 0], components: [{type: SpriteRenderer, sprite: \"riveradazo/common/sprites.png$arrow\", flipX: true, drawing: Sliced, size: [0.6, 0.15], sortingOrder: 15}]}", plan: "archer"),
        new("Mage", [PropName.Player_4, PropName.Player_5, PropName.Player_6, PropName.Enemy_6], "type: DedoDaDazu.MageAttack, attackAudio: MagicAttack, attackEffect: $spell, ",
            ", {id: spell, from: riveradazo/common/fighters/spell.prefab}"),
        new("Ogre", [PropName.Enemy_3], "type: DedoDaDazu.Infantry2JuggernautAttack, " + Slash, SlashPart, 1.25f),
        new("Golem", [PropName.Enemy_4], $"type: DedoDaDazu.Boss1Attack, attackAudio: ThrowAttack, delayShowEffect: 0.45, attackEffectPrefab: {Folder}effects/rock.prefab, ", "", 1.3f),
        new("Bomber", [PropName.Enemy_5],
            $"type: DedoDaDazu.Archer2ArtilleryAttack, attackAudio: ThrowAttack, cannonballInitialPos: $muzzle, fireArrowDelay: 0.4, cannonball: {Folder}effects/bomb.prefab, cannonballExplodeEffect: {Folder}effects/boom.prefab, ",
            ", {id: muzzle, name: muzzle, at: [-0.3, 0.1, 0]}", 1.1f),
    ];

    /// <summary>Who stands on boards has weapons of his own there, and begins with this number.</summary>
    static readonly (PropName unit, string model, int number)[] heroes = [(PropName.Player_1, "Infantry", 1), (PropName.Player_3, "Archer", 2), (PropName.Player_5, "Mage", 3)];

    public override IEnumerable<GeneratedFile> Make()
    {
        List<string> first = [], props = [], units = [];
        GeneratedFile Add(List<string> list, string file, string text)
        {
            list.Add(Folder + file);
            return new(Folder + file, text);
        }

        foreach (DedoDaDazuModel model in all) yield return Add(first, $"models/{model.name}.prefab", Fighter(model));
        foreach (PropName unit in all.SelectMany(model => model.units)) yield return Add(units, $"units/{unit}.prefab", Unit(unit));
        foreach (DedoDaDazuProps prop in DedoDaDazuProps.all)
        {
            if (prop.sign != DrawOperator.Add) yield return Add(props, $"props/{prop.name}.prefab", Prop(prop, prop.name.ToString(), Picture(prop)));
            else foreach ((_, string model, _) in heroes) yield return Add(props, $"props/{prop.name}_{model}.prefab", Prop(prop, prop.name + "_" + model, "weapon" + model + (prop.name - PropName.Weapon_1)));
        }
        yield return Add(props, "props/Stone.prefab", $$"""
            name: Stone
            components: [{type: DedoDaDazu.PropBase, atkText: $number/text.Label}, {type: DedoDaDazu.Stone}]
            children:
              - {name: picture, at: [0, -0.02, 0], components: [{type: SpriteRenderer, sprite: {{Sprites}}stone, drawing: Sliced, size: [0.95, 0.95], sortingOrder: 3}]}
              - {id: number, from: {{Folder}}number.prefab}

            """);

        yield return List("ab_mainscene2", first);
        yield return List("ab_prop1", props);
        yield return List("ab_prop2", units);
    }

    static GeneratedFile List(string name, List<string> templates) =>
        new(Folder + "prefab/ab/" + name + ".prefab", $"name: {name}\ncomponents: [{{type: DedoDaDazu.PrefabsToolMono, prefabs: [{string.Join(", ", templates)}]}}]\n");

    static string Picture(DedoDaDazuProps prop) => prop.sign switch
    {
        DrawOperator.Subtract => "barrier" + Math.Min(2, (prop.name - PropName.Barrier_1) / 3),
        DrawOperator.Multiplication => "times",
        _ => "division",
    };

    /// <summary>Its holder stands on the floor of the box.</summary>
    static string Prop(DedoDaDazuProps prop, string name, string picture)
    {
        // Numbers stand above things, as above fighters, and within circles.
        bool isThing = prop.sign is DrawOperator.Add or DrawOperator.Subtract;
        (string up, string size, string numberUp) = isThing ? ("-0.1", "0.8", "0.29") : ("0", "0.96", "0");
        // Yellow needs a dark edge.
        string edge = prop.sign == DrawOperator.Division ? ", set: {$text.Outline: {color: '#3b1d5e' }}" : "";
        return $$"""
            name: {{name}}
            components: [{type: DedoDaDazu.PropBase, drawOperator: {{prop.sign}}, atk: {{prop.number}}, atkText: $number/text.Label}]
            children:
              - {name: picture, at: [0, {{up}}, 0], components: [{type: SpriteRenderer, sprite: {{Sprites}}{{picture}}, drawing: Sliced, size: [{{size}}, {{size}}], sortingOrder: 4}]}
              - {id: number, from: {{Folder}}number.prefab, at: [0, {{numberUp}}, 0]{{edge}} }

            """;
    }

    static string Unit(PropName unit)
    {
        bool isHero = unit < PropName.Enemy_1;
        int number = heroes.FirstOrDefault(hero => hero.unit == unit).number;
        // Until he runs, a hero leaves room for his number in his box.
        string size = isHero ? ", scale: [0.75, 0.75, 0.75] " : "";
        return $$"""
            name: {{unit}}
            components:
              - {type: DedoDaDazu.PropBase, atk: {{number}}, atkText: $number/text.Label}
              - {type: DedoDaDazu.{{(isHero ? "Player" : "Enemy")}}, propBase: $root.DedoDaDazu.PropBase, model: $model}
            children:
              - {name: shade, at: [0, -0.38, 0], components: [{type: SpriteRenderer, sprite: art/kit.png$shadow, color: "#00000070", drawing: Sliced, size: [0.7, 0.22], sortingOrder: 5}]}
              - {id: model, name: model, at: [0, -0.38, 0]{{size}}}
              - {id: number, from: {{Folder}}number.prefab, at: [0, 1.1, 0], set: {$root.Canvas: {sortingOrder: 40} } }

            """;
    }

    static string Fighter(DedoDaDazuModel model) => $$"""
        name: {{model.name}}
        components:
          - {type: Animator, plan: {{Folder}}motion/{{model.plan}}.animator}
          - {{{model.attack}}atkShowPos: $above}
        children:
          - {id: above, name: above, at: [0, 1.08, 0]}
          - {{Fighters.Rig(Sprites, model.name, Fighters.sides.Select(side => side.name), model.bulk, held: model.parts)}}

        """;
}
