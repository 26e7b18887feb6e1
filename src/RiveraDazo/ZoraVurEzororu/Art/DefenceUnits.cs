/*
 * Writes a prefab for every profession and lists them in bundles. Build chooses the attack fields,
 * extra nodes and proportions; Unit sets them into a common template with a blue and a red figure,
 * a shadow, dust and a life bar. The pieces are joined as text: a $name in the attack fields must
 * have a node with that id in the parts or the template, and sprite names must match those of
 * DefenceUnitSprites.
 */
using ZoraVurEzororu;

namespace Art;

/// <summary>How a soldier is built.</summary>
/// <param name="attack">Fields of the component that strikes.</param>
/// <param name="parts">What it needs, beside the figure.</param>
/// <param name="plan">How the figure moves.</param>
/// <param name="scale">Of the figure, which is a metre high, or more on a horse.</param>
/// <param name="reach">Of what he holds.</param>
sealed record DefenceUnit(string attack, string parts, string plan = "soldier", double scale = 0.82, double bulk = 1, double reach = 1);

/// <summary>The templates of all soldiers.</summary>
sealed class DefenceUnits : Generator
{
    const string Folder = DefenceBoard.Folder, Sprites = Folder + "units/sprites.png$", Effects = Folder + "units/effects/", Common = "riveradazo/common/fighters/";

    /// <summary>How high a rider sits in the saddle, in metres of the figure.</summary>
    const double Saddle = 0.42;
    /// <summary>
    /// Sets both the list of references $bolt0 to $bolt11 and the nodes with those ids, so the two
    /// stay equal. Their heights use i * 5 % 4, which runs 0, 1, 2, 3: three bolts each at 0.2,
    /// 0.26, 0.32 and 0.38.
    /// </summary>
    const int Bolts = 12;

    // The blade comes down 0.4 seconds after the swing began, and arrows leave the bow after 0.32.
    const string Strike = "attackEffectTriggerDelay: 0.32, attackDamageTriggerDelay: 0.42", Shot = "fireArrowDelay: 0.32";

    static readonly DefenceUnit blade = Melee(0.82);

    /// <summary>
    /// The slash moves with the size and reach of the figure: at scale 0.82 and reach 1 it sits at
    /// -0.34, 0.37, at 0.9 and 1.3 at -0.49. The arguments more and parts are appended as they are,
    /// so they must begin with a comma. The invariant format matters, since a decimal comma would
    /// split a coordinate in two.
    /// </summary>
    static DefenceUnit Melee(double scale, double bulk = 1, double reach = 1, string more = "", string parts = "") =>
        new($"attackEffect: $effect, {Strike}{more}", FormattableString.Invariant($"{{id: effect, from: {Common}slash.prefab, at: [{-0.42 * scale * reach:0.##}, {0.45 * scale:0.##}, 0], scale: [{scale}, {scale}, 1]}}{parts}"), scale: scale, bulk: bulk, reach: reach);

    static string Node(string id, double x, double y) => FormattableString.Invariant($"{{id: {id}, name: {id}, at: [{x}, {y}, 0]}}");

    /// <summary>
    /// Professions without an entry, such as Infantry and ShieldSoldier, share the plain blade.
    /// Boss1 has no parts, and Unit then leaves that line of the template blank.
    /// </summary>
    static DefenceUnit Build(Profession unit) => unit switch
    {
        Profession.Infantry2Warrior => Melee(0.86, 1.1),
        Profession.Infantry2Juggernaut => Melee(0.9, 1.15, 1.3),
        Profession.Archer => new($"arrowInitialPos: $muzzle, arrow: {Effects}arrow.prefab, {Shot}", Node("muzzle", -0.2, 0.28), "shooter"),
        Profession.Archer2Artillery => new($"cannonballInitialPos: $muzzle, cannonball: {Effects}ball.prefab, cannonballExplodeEffect: {Effects}boom.prefab, {Shot}", Node("muzzle", -0.42, 0.28), "shooter", 0.86, 1.1),
        Profession.Archer2SiegeCrossbow => new($"arrows: [{string.Join(", ", Enumerable.Range(0, Bolts).Select(i => "$bolt" + i))}], {Strike}, {Shot}",
            string.Join(", ", Enumerable.Range(0, Bolts).Select(i => FormattableString.Invariant($"{{id: bolt{i}, from: {Effects}bolt.prefab, at: [-0.2, {0.2 + i * 5 % 4 * 0.06:0.##}, 0]}}"))), "shooter", 0.86, 1.1),
        Profession.ShieldSoldier2HealingShield => Melee(0.84, 1.05, more: ", radius: 2"),
        Profession.ShieldSoldier2CounterShield => Melee(0.86, 1.1, more: ", BackWoundEffect: $thorns.ParticleSystem", parts: $", {{id: thorns, from: {Effects}thorns.prefab, at: [-0.2, 0.3, 0]}}"),
        Profession.Mage => new($"attackEffect: $effect, {Strike}", $"{{id: effect, from: {Effects}spell.prefab}}"),
        Profession.Mage2HammerMage => new($"attackEffect: $effect, {Strike}", $"{{id: effect, from: {Effects}hammer.prefab, active: false}}", scale: 0.86, bulk: 1.1),
        Profession.Mage2Summoner => new($"attackEffect: $effect, {Strike}, creatSummonerPos: $summon", $"{{id: effect, from: {Effects}spell.prefab}}, " + Node("summon", -0.7, 0)),
        Profession.Cavalry or Profession.Cavalry2BigSnowDragoon => Melee(0.7, reach: 1.1),
        Profession.Cavalry2Paladin => Melee(0.72, reach: 1.1, more: ", radius: 1.2"),
        Profession.Boss1 => new($"attackEffectPrefab: {Effects}wave.prefab, delayShowEffect: 0.42", "", scale: 1.35, bulk: 1.3),
        Profession.Boss2 => Melee(1.4, 1.25),
        _ => blade,
    };

    public override IEnumerable<GeneratedFile> Make()
    {
        Profession[] all = Enum.GetValues<Profession>();
        foreach (Profession profession in all) yield return DefenceBoard.File($"units/{profession}.prefab", Unit(profession, Build(profession)));
        // Bundles hold nine professions in the order of the enum's values, numbered from 1: the
        // tenth opens ab_character2. A profession put in between moves later ones to other
        // bundles.
        foreach ((int i, Profession[] some) in all.Chunk(9).Index()) yield return DefenceBoard.List("ab_character" + (i + 1), some.Select(profession => $"{Folder}units/{profession}.prefab"));
    }

    static string Unit(Profession profession, DefenceUnit unit)
    {
        // These two groups must agree with the horses and shields drawn in DefenceUnitSprites, or
        // the figure asks for a picture that isn't there.
        bool rides = profession is Profession.Cavalry or Profession.Cavalry2BigSnowDragoon or Profession.Cavalry2Paladin;
        bool isCovered = profession is Profession.ShieldSoldier or Profession.ShieldSoldier2HealingShield or Profession.ShieldSoldier2CounterShield;
        string Number(double value) => FormattableString.Invariant($"{value:0.###}");

        // Called once per side. The id is what the template's $blue and $red refer to, while the
        // second argument ends the sprite names.
        string Side(string id, string side)
        {
            // Brings its own trailing comma, and is empty for those with neither horse nor shield.
            string worn = rides ? Fighters.Part(Sprites, "horse", $"horse{profession}{side}", 0.05, 0.28, 1.2, 0.91, 13) + ", "
                : isCovered ? Fighters.Part(Sprites, "shield", $"shield{profession}{side}", -0.26, 0.14, 0.5, 0.6, 15) + ", " : "";
            return $"{{id: {id}, name: {id}, scale: [{Number(unit.scale)}, {Number(unit.scale)}, 1], components: [{{type: Animator, plan: {Folder}units/motion/{unit.plan}.animator}}], children: [{Fighters.Rig(Sprites, profession.ToString(), [side], unit.bulk, unit.reach, worn: worn, seat: rides ? Saddle : 0)}]}}";
        }

        // High places the life bar 0.08 above the figure: a Cavalry of scale 0.7 gives 0.994, so
        // 1.074. Wide sizes the shadow and, by a third, the place of the dust. The bar is 0.75 of
        // the scale wide, but at least 0.5, a floor that counts below a scale of about 0.67.
        double high = (rides ? 1.42 : 1.08) * unit.scale, wide = rides ? 1.1 * unit.scale : 0.8 * unit.scale;
        // The attack component is named after the profession, so a new one needs a class such as
        // ArcherAttack with the fields that Build writes.
        return $$"""
            name: Character_{{profession}}
            layer: L15
            components: [{type: ZoraVurEzororu.Character, profession: {{profession}}, Model_Blue: $blue, Model_Red: $red, model: $model, shadow: $shade.SpriteRenderer, TailGas: $dust.ParticleSystem, selfCollider2D: $root.CircleCollider2D, LifebarGameObject: $life, lifebarImage: $left.Image}, {type: ZoraVurEzororu.{{profession}}Attack, {{unit.attack}}}, {type: CircleCollider2D, radius: {{Number(0.35 * unit.scale)}}, offset: [0, 0.2]}]
            children:
              - {id: shade, name: shade, components: [{type: SpriteRenderer, sprite: art/kit.png$shadow, color: "#0000006d", drawing: Sliced, size: [{{Number(wide)}}, {{Number(0.24 * unit.scale)}}], sortingOrder: 1}]}
              - id: model
                name: model
                components: [{type: SortingGroup, sortingOrder: 5}]
                children:
                  - {{Side("blue", "Blue")}}
                  - {{Side("red", "Red")}}
              - {id: dust, from: {{Effects}}dust.prefab, active: false, at: [{{Number(wide / 3)}}, 0.04, 0]}
              - id: life
                name: life
                at: [0, {{Number(high + 0.08)}}, 0]
                size: [{{Number(Math.Max(0.5, unit.scale * 0.75))}}, 0.09]
                components: [{type: Canvas, mode: World, sortingOrder: 24}]
                children:
                  - {name: ground, anchors: [0, 0, 1, 1], components: [{type: Image, color: "#332947", raycastTarget: false}]}
                  - {id: left, name: left, anchors: [0, 0, 1, 1], components: [{type: Image, sprite: art/kit.png$panel-small, this.type: Filled, fillMethod: Horizontal, raycastTarget: false}]}
              {{(unit.parts.Length > 0 ? "- {name: parts, children: [" + unit.parts + "]}" : "")}}

            """;
    }
}
