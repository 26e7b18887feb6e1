/*
 * Writes the prefab text of the hero, the enemy and the boss, once for each look in
 * TeleportLook.all. Make hands Person the parts that differ, and Person joins them into one
 * indented template: the doll, the effects and the model, in that order. WriteDoll and WriteBones
 * each walk a tree of bones from the empty parent name downwards, and both take their positions
 * from the same skeleton through Place, so the doll and the model start in the same pose. The text
 * is built by hand, so indentation, line ends and the $ references between ids have to agree
 * across these methods.
 */
using System.Text;
using Engine;

namespace Art;

/// <summary>The hero and his enemies: clips lead a figure, and a doll of bodies below lends it its pose.</summary>
sealed class TeleportTemplates : Generator
{
    /// <param name="shape">Its collider.</param>
    /// <param name="joint">Where it points and how far it gives.</param>
    sealed record Bone(string name, string parent, string shape, float mass, string joint = "");

    /// <summary>
    /// Names here must also be names in the skeleton, because Place looks each of them up there.
    /// The masses add up to 43: 8 + 10 + 4 for the trunk and head, and 10.5 for the limbs of each
    /// side.
    /// </summary>
    static IEnumerable<Bone> Doll()
    {
        // The root: its empty parent is what WriteDoll starts from, and with no joint it hangs on
        // nothing.
        yield return new("hips", "", "BoxCollider, size: [0.36, 0.24, 0.28]", 8);
        yield return new("chest", "hips", "BoxCollider, size: [0.4, 0.36, 0.3], center: [0, 0.18, 0]", 10, "axis: [0, 1, 0], swing: 30");
        yield return new("head", "chest", "SphereCollider, radius: 0.3, center: [0, 0.32, 0]", 4, "axis: [0, 1, 0], swing: 35, leastTwist: -40, mostTwist: 40");
        // The suffix goes on the parent's name too, so forearm_left hangs from arm_left; the upper
        // limbs join the unsuffixed chest and hips.
        foreach (string side in new[] { "_left", "_right" })
        {
            yield return new("arm" + side, "chest", "CapsuleCollider, radius: 0.075, height: 0.26, center: [0, -0.1, 0]", 2, "axis: [0, -1, 0], swing: 85, leastTwist: -50, mostTwist: 50");
            yield return new("forearm" + side, "arm" + side, "CapsuleCollider, radius: 0.07, height: 0.3, center: [0, -0.12, 0]", 1.5f, "axis: [0, -1, 0], swing: 70");
            yield return new("leg" + side, "hips", "CapsuleCollider, radius: 0.09, height: 0.32, center: [0, -0.13, 0]", 4, "axis: [0, -1, 0], swing: 65");
            yield return new("shin" + side, "leg" + side, "CapsuleCollider, radius: 0.085, height: 0.34, center: [0, -0.15, 0.02]", 3, "axis: [0, -1, 0], swing: 50");
        }
    }

    static readonly Figure skeleton = KitFigure.Bones();

    /// <summary>
    /// A template places a child relative to its parent, so the parent's place is subtracted. With
    /// a parent at height 0.9 and a bone at 1.2, the result has height 0.3; a root bone keeps its
    /// own place.
    /// </summary>
    static string Place(string bone, string parent) => Figure.Text(parent.Length == 0 ? skeleton.Place(bone) : skeleton.Place(bone) - skeleton.Place(parent));

    /// <summary>
    /// Writes the bones under one parent and calls itself for their children, four spaces deeper
    /// each time. The ids get the prefix doll_ because WriteBones uses the bare bone names as ids
    /// in the same template.
    /// </summary>
    static void WriteDoll(StringBuilder text, string layer, string parent, string indent)
    {
        foreach (Bone bone in Doll().Where(b => b.parent == parent))
        {
            // It falls in front of the camera, not out of the level.
            string freeze = parent.Length == 0 ? ", freeze: PositionZ" : "";
            text.Append($"{indent}- id: doll_{bone.name}\n{indent}  name: {bone.name}\n{indent}  layer: {layer}\n{indent}  at: {Place(bone.name, parent)}\n{indent}  components:\n");
            // Invariant formatting keeps the mass 1.5 from becoming "1,5" in some cultures, where
            // the comma would split the field inside the braces.
            text.Append(FormattableString.Invariant($"{indent}    - {{type: {bone.shape}}}\n{indent}    - {{type: Body, mass: {bone.mass}, drag: 0.1, angularDrag: 1, isKinematic: true{freeze}}}\n"));
            // The joint ties a bone to the body of its parent: the head gets connectedBody:
            // $doll_chest.Body.
            if (bone.joint.Length > 0) text.Append($"{indent}    - {{type: RagdollJoint, connectedBody: $doll_{parent}.Body, {bone.joint}}}\n");
            // Head, forearms and shins end here, so that no "children:" is left with nothing under
            // it.
            if (!Doll().Any(b => b.parent == bone.name)) continue;
            text.Append(indent + "  children:\n");
            WriteDoll(text, layer, bone.name, indent + "    ");
        }
    }

    /// <param name="held">What hangs on a bone, as lines of a template.</param>
    static void WriteBones(StringBuilder text, string parent, string indent, Dictionary<string, string[]> held)
    {
        // Same walk as WriteDoll, but over the whole skeleton and without colliders; these ids are
        // what the skinned mesh refers to.
        foreach ((string name, _, _) in skeleton.Bones.Where(b => b.parent == parent))
        {
            text.Append($"{indent}- id: {name}\n{indent}  name: {name}\n{indent}  at: {Place(name, parent)}\n");
            // A bone may have child bones, held things or both, and the "children:" line is
            // written once for the two.
            bool hasBones = skeleton.Bones.Any(b => b.parent == name), holds = held.ContainsKey(name);
            if (!hasBones && !holds) continue;
            text.Append(indent + "  children:\n");
            WriteBones(text, name, indent + "    ", held);
            // Held lines follow the child bones at the same depth. Each string has to be a whole
            // list item, and a key that names no bone in the skeleton is never written.
            if (holds) foreach (string line in held[name]) text.Append(indent + "    " + line + "\n");
        }
    }

    /// <summary>Child 0 is the doll, 1 what glows around him, and 2 the model.</summary>
    static string Person(TeleportLook look, string name, string layer, string dollLayer, string components, string skin, string modelParts, string effects, Dictionary<string, string[]> held, string last = "", bool isBoss = false)
    {
        string kit = look.space + ".", folder = look.folder;
        // The components text must end with a line break, since "children:" follows it directly.
        // That is why the raw strings in Make end with an empty line.
        var text = new StringBuilder($"name: {name}\nlayer: {layer}\ncomponents:\n{components}children:\n");
        // $model points forward, to the id that is written further down.
        text.Append("  - id: doll\n    name: doll\n    components: [{type: LedFigure, model: $model}, {type: RiveraDazo.Kits.Teleport.DeadWeight}]\n    children:\n");
        WriteDoll(text, dollLayer, "", "      ");
        text.Append("  - name: effects\n    children:\n").Append(effects);
        text.Append($"  - id: model\n    name: model\n    components:\n{modelParts}      - {{type: RiveraDazo.Kits.Teleport.HalfProfile}}\n    children:\n");
        // A skinned mesh knows its bones by their position in this list, so the order of
        // skeleton.Bones has to match the one the mesh was made with.
        string body = $"      - {{id: body, name: body, components: [{{type: SkinnedMeshRenderer, mesh: {folder}people/{skin}.mesh, materials: [{folder}skin.mat], bones: [{string.Join(", ", skeleton.Bones.Select(b => "$" + b.name))}]}}]}}\n";
        // For hero and enemy the body is the model's first child, ahead of the bones.
        if (!isBoss) text.Append(body);
        WriteBones(text, "", "      ", held);
        // A boss's picture comes third.
        if (isBoss) text.Append("      - {name: shade}\n").Append(body);
        // What is passed as last becomes child 3, after the model, and so leaves the three fixed
        // places alone.
        return text.Append(last).ToString();
    }

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (TeleportLook look in TeleportLook.all)
        {
            // The text starts with its own comma, so it can be put behind a component's other
            // fields or be empty.
            string kit = look.space + ".", folder = look.folder, bleeds = look.isDusk ? ", hittedEffect: $hurt.ParticleSystem" : "";
            yield return look.File("prefab/npc/hero.prefab", Person(look, "Hero", "L13", "L12", $$"""
                  - {type: CapsuleCollider, radius: 0.24, height: 1.5, center: [0, 0.76, 0], friction: 0.6}
                  - {type: Body, mass: 20, isKinematic: true, freeze: [PositionZ, Rotation]}
                  - {type: {{kit}}PlayerController, grayMat: {{folder}}gray.mat, trail: $trail.ParticleSystem, smoketrail: $smoke.ParticleSystem, flashPrefab: {{folder}}effects/flash.prefab, hittedEffect: $hurt.ParticleSystem}

                """, "hero0", $$"""
                      - {type: Animator, plan: {{folder}}moves/hero.animator}
                      - {type: {{kit}}PlayerIKCtrl}

                """, $$"""
                      - {id: trail, from: {{folder}}effects/trail.prefab, at: [0, 0.8, 0]}
                      - {id: smoke, from: {{folder}}effects/smoke.prefab, at: [0, 0.8, 0]}
                      - {id: hurt, from: {{folder}}effects/hurt.prefab, at: [0, 0.9, -0.4]}

                """, []));
            // The right hand holds two groups of inactive weapons, told apart by posTag. Of sword1
            // to sword5 the even ones, 2 and 4, show the axe mesh.
            yield return look.File("prefab/npc/enemy.prefab", Person(look, "Enemy", "L15", "L13", $$"""
                  - {type: CapsuleCollider, radius: 0.3, height: 1.76, center: [0, 0.88, 0], friction: 0.8}
                  - {type: Body, mass: 60, freeze: [PositionZ, Rotation]}
                  - {type: {{kit}}EnemyBase{{bleeds}}}
                  - {type: {{kit}}EnemyStateMachine}

                """, "guard0", $$"""
                      - {type: Animator, plan: {{folder}}moves/knife.animator}
                      - {type: {{kit}}AnimationEvent}

                """, $$"""
                      - {id: hurt, from: {{folder}}effects/hurt.prefab, at: [0, 0.9, -0.4]}

                """, new() { ["hand_right"] = [
                    $"- {{name: far, components: [{{type: {kit}EnemyWeaponPosTag, posTag: longrangeweapon}}], children: [{Held("knife", "knife")}, {Held("axe", "axe")}, {Held("boomerang", "boomerang")}, {{from: {folder}weapons/shield.prefab, active: false}}, {{from: {folder}weapons/tube.prefab, active: false}}]}}",
                    $"- {{name: near, components: [{{type: {kit}EnemyWeaponPosTag, posTag: meleeweapon}}], children: [{string.Join(", ", Enumerable.Range(1, 5).Select(i => Held("sword" + i, i % 2 == 0 ? "axe" : "sword")))}]}}",
                ] }));
            // The boss has one group in the hand, without a posTag, and its bubble goes in as the
            // last child of the root.
            yield return look.File("prefab/npc/boss.prefab", Person(look, "Boss", "L15", "L13", $$"""
                  - {type: CapsuleCollider, radius: 0.3, height: 1.76, center: [0, 0.88, 0], friction: 0.8}
                  - {type: Body, mass: 100, freeze: [PositionZ, Rotation]}
                  - {type: {{kit}}EnemyBossBase, grayMat: {{folder}}gray.mat, whiteMat: {{folder}}white.mat{{bleeds}}}
                  - {type: {{kit}}EnemyBossStateMachine}

                """, "boss0", $$"""
                      - {type: Animator, plan: {{folder}}moves/boss.animator}
                      - {type: {{kit}}AnimationEvent}

                """, $$"""
                      - {id: hurt, from: {{folder}}effects/hurt.prefab, at: [0, 0.9, -0.4]}

                """, new() { ["hand_right"] = [
                    $"- {{name: hand, components: [{{type: {kit}EnemyWeaponPosTag}}], children: [{Held("axe", "axe")}, {{from: {folder}weapons/tube.prefab, active: false}}, {Held("star", "star")}, {Blade()}]}}",
                ] }, $"  - {{from: {folder}prefab/npc/bubble.prefab, name: BossShield, at: [0, 0.95, 0]}}\n", isBoss: true));

            // It kills while he strikes, and the hero's weapon does not get through it.
            string Blade() =>
                $"{{name: blade, active: false, layer: L15, tag: tag15, turn: [90, 0, 0], scale: [1.4, 1.4, 1.4], components: [{{type: MeshRenderer, mesh: {folder}weapons/sword.mesh, materials: [art/white.mat]}}, {{type: BoxCollider, size: [0.16, 0.8, 0.1]}}, {{type: Body, mass: 1, isKinematic: true, freeze: PositionZ}}, {{type: {kit}EnemySword}}]}}";

            // Gives the item as one line in braces, because it is put inside a bracketed list of
            // children. The collider is a trigger, unlike that of Blade, and a quarter turn about
            // x lays down the mesh, which is modelled upright.
            string Held(string name, string mesh) =>
                $"{{name: {name}, active: false, layer: L13, turn: [90, 0, 0], components: [{{type: MeshRenderer, mesh: {folder}weapons/{mesh}.mesh, materials: [art/white.mat]}}, {{type: BoxCollider, size: [0.16, 0.7, 0.1], isTrigger: true}}, {{type: Body, mass: 1, isKinematic: true, freeze: PositionZ}}]}}";
        }
    }
}
