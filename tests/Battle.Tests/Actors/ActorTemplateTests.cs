/*
 * Loads hero templates from the installed content and checks that battle code can drive them. One
 * test takes a lone actor, inspects its components, materials and meshes, and then records which
 * animator states follow each trigger. The other attaches an actor to a node, gives it a second
 * node as target and measures the distance between them while it attacks, dies and revives. Both
 * depend on stepping the host, because animation and movement advance with its frames.
 */
using Engine;
using Engine.Testing;
using Ostrel.Battle;
using Packer;
using Xunit;

namespace Battle.Tests;

public class ActorTemplateTests() : EngineTest(new HostOptions { installFolder = ProjectContent.InstallFolder })
{
    // The asset inside the bundle has the same name as the prefab file, so one name serves both
    // lookups. The result is a copy, which a test can change.
    static GameObject Make(string actor) => Copy(Bundle.Open(path: Ostrel.Base.BaseLoader.GetStreamingAssetsPath() + "art/heroes/" + actor + ".prefab").Load<GameObject>(actor));

    [Theory]
    [InlineData("bram")]
    [InlineData("fenn")]
    [InlineData("ilva")]
    [InlineData("toro")]
    [InlineData("mia")]
    [InlineData("kip")]
    [InlineData("grum")]
    public void An_actor_has_what_cards_and_timelines_use(string name)
    {
        GameObject actor = Make(name);
        var skin = actor.GetComponentInChildren<SkinnedMeshRenderer>();
        Assert.True(actor.GetComponent<Card>().isOffline);
        Assert.True(actor.GetComponent<CardConfig>().anchor.y > 1.5f);
        // The order matters as well as the number: the body material comes first and the shadow
        // material second.
        Assert.Equal([false, true], skin.sharedMaterials.Select(m => m.name.Contains("Shadow")));
        Assert.All(skin.bones, Assert.NotNull);
        // Twelve of them move at once.
        Assert.InRange(skin.sharedMesh.vertexCount, 1000, 10000);
        Mesh full = skin.sharedMesh;
        actor.GetComponent<Card>().SetSimplifyMesh(true);
        // Integer arithmetic sets the upper limit: a full mesh of 5001 vertices allows 5001 * 4 /
        // 5 = 4000. The lower limit keeps the simple mesh from losing its shape.
        Assert.InRange(skin.sharedMesh.vertexCount, 500, full.vertexCount * 4 / 5);
        actor.GetComponent<Card>().SetSimplifyMesh(false);
        Assert.Same(full, skin.sharedMesh);

        var animator = actor.GetComponent<Animator>();
        // The walks share one animator, so each starts in the state where the one before ended.
        // That is why "Hit" yields only "death": it follows the death and must not wake the actor.
        Assert.Equal("idle forward attack back idle", Walk("CanMove", "Ability"));
        Assert.Equal("idle special idle", Walk(null, "SpecialAbility"));
        Assert.Equal("idle death", Walk(null, "Death"));
        Assert.Equal("death", Walk(null, "Hit"));
        Assert.Equal("death rise idle", Walk(null, "Revive"));

        string Walk(string flag, string trigger)
        {
            animator.SetBool("CanMove", flag is not null);
            animator.SetTrigger(trigger);
            var states = new List<string>();
            for (int i = 0; i < 240; i++)
            {
                string now = animator.GetCurrentState().name;
                // A name is added only when it differs from the last one, so 240 frames shrink to
                // the sequence of states.
                if (states.Count == 0 || states[^1] != now) states.Add(now);
                host.Step();
            }
            // A dead actor does not use up "Hit". Left set, the trigger could still fire after the
            // revival and spoil the next walk.
            animator.ResetTrigger("Hit");
            return string.Join(" ", states);
        }
    }

    [Theory]
    [InlineData("bram")]
    [InlineData("grum")]
    public void An_actor_runs_to_its_target_and_home_again_also_from_the_dead(string name)
    {
        var nodes = new BattleActorNode[2];
        for (int i = 0; i < 2; i++)
        {
            nodes[i] = new GameObject("Node").AddComponent<BattleActorNode>();
            // The nodes stand at z = -4 and z = 5, which makes the distance at rest 9.
            nodes[i].transform.position = new Vector3(1, 0, i * 9 - 4);
        }
        nodes[0].AttachActor(Make(name), false, false);
        Card card = nodes[0].card;
        card.actConfig = new ActingConfig { ActingNode = nodes[0], TargetNodes = [nodes[1]] };
        card.animator.SetBool("CanMove", true);
        float Away() => Vector3.Distance(card.transform.position, nodes[1].transform.position);

        card.animator.SetTrigger("Ability");
        float nearest = 9;
        // The distance is sampled before each frame, and the smallest one shows how close the
        // attack came.
        for (int i = 0; i < 240; i++, host.Step()) nearest = Math.Min(nearest, Away());
        Assert.Equal((card.config.AttackRange, 9f, Rotation.identity), (MathF.Round(nearest, 3), Away(), card.transform.localRotation));

        card.animator.SetTrigger("Ability");
        host.Step(40);
        // Less than 4 away from the target means that death strikes far from home.
        Assert.True(Away() < 4);
        card.animator.SetTrigger("Death");
        host.Step(60);
        card.animator.SetTrigger("Revive");
        host.Step(10);
        // The distance is compared exactly: a revived actor must stand on its own node, not merely
        // near it.
        Assert.Equal(9, Away());
    }
}
