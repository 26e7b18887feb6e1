/*
 * Turns DefencePower.all into a csv table, a card prefab per power, an effect prefab per distinct
 * power name, and two asset lists. Make yields them in that order, and the path helpers Card and
 * Effect serve both the files and the lists, so the two cannot drift apart. Cards are keyed by
 * usage and name, effects by name alone.
 */
using ZoraVurEzororu;

namespace Art;

/// <summary>The table of powers, and the templates of their cards and of what they do.</summary>
sealed class DefenceSkills : Generator
{
    const string Folder = DefenceBoard.Folder, Sprites = Folder + "skills/sprites.png$";

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return DefenceBoard.File("tables/skills.csv", "powers\n\n,powerName,UsableTimes,level,powerShowName,powerDescription,skillNumber,skillTriggerInter,UnlockLevel\n" + string.Concat(DefencePower.all.Select(power => power.row + "\n")));
        foreach (DefencePower power in DefencePower.all) yield return DefenceBoard.File(Card(power), CardTemplate(power));
        // Powers that share a name but differ in usage have separate cards yet one effect path.
        // DistinctBy keeps the first of them, so its kind and becomes decide the effect; without
        // it the same path would be yielded twice.
        DefencePower[] effects = [.. DefencePower.all.DistinctBy(power => power.name)];
        foreach (DefencePower power in effects) yield return DefenceBoard.File(Effect(power), EffectTemplate(power));
        yield return DefenceBoard.List("ab_skill", DefencePower.all.Select(power => Folder + Card(power)));
        yield return DefenceBoard.List("ab_skill2", effects.Select(power => Folder + Effect(power)));
    }

    static string Card(DefencePower power) => $"skills/cards/{power.usage}_{power.name}.prefab";
    static string Effect(DefencePower power) => $"skills/effects/{power.name}.prefab";

    /// <summary>
    /// A transfer borrows the blue head of the profession it leads to, so this name must match one
    /// that DefenceUnitSprites draws, such as headArcherBlue.
    /// </summary>
    static string Picture(DefencePower power) => power.isTransfer ? $"{Folder}units/sprites.png$head{power.becomes}Blue" : Sprites + power.kind;

    static string CardTemplate(DefencePower power)
    {
        // Once adds three things that belong together: the badge field, the hidden badge child it
        // points to, and the component for dragging.
        bool isCard = power.usage == UsableTime.Once;
        return $$"""
            name: UI_{{power.usage}}_{{power.name}}Skill
            components: [{type: ZoraVurEzororu.SkillUI, skillSprite1: "{{Picture(power)}}", skillName: {{power.name}}, Model: $model{{(isCard ? ", badge: $badge" : "")}}}{{(isCard ? ", {type: ZoraVurEzororu.CanDragGameObject_Skill, boxAreaType: Table}" : "")}}]
            children:
              - id: model
                name: model
                components: [{type: SpriteRenderer, sprite: "{{Picture(power)}}", drawing: Sliced, size: [1.15, 1.15], sortingOrder: -6}]
                children: [{{(isCard ? $"{{id: badge, from: {Folder}skills/badge.prefab, at: [0, -0.62, -0.02], active: false}}" : "")}}]

            """;
    }

    static string EffectTemplate(DefencePower power)
    {
        string name = power.name.ToString();
        string type = power.isTransfer ? "TransferSkill" : power.kind + "Skill";
        // The part before the first '2' is the former profession: a name such as Infantry2Warrior
        // would give Infantry.
        string fields = power.isTransfer ? $", formerProfession: {name.Split('2')[0]}, toProfession: {power.becomes}" : "";
        // Compares enum values, so the order of SkillName matters: whatever lies from Thunder to
        // SpeedUp needs a prefab with its lower-case name. Those inherit from it, and the next
        // line then writes no components for them.
        string look = power.name is >= SkillName.Thunder and <= SkillName.SpeedUp ? $"from: {Folder}skills/{name.ToLowerInvariant()}.prefab\n" : "";
        return $"{look}name: {name}Skill\n" + (look == "" ? $"components: [{{type: ZoraVurEzororu.{type}, skillName: {name}{fields}}}]\n" : "");
    }
}
