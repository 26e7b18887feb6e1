/*
 * Builds small cards and nodes in code, so that tests of actors need no content from disk. A model
 * gets its components while inactive and is then switched on; a node gets its role and order, and
 * the last helper joins the two. Derived tests step the host themselves to let the results take
 * effect.
 */
using Engine.Testing;
using Ostrel.Battle;

namespace Battle.Tests;

/// <summary>Models made by hand, with a body and a flat shadow.</summary>
public abstract class ActorTest(HostOptions options = null) : EngineTest(options)
{
    protected static Card Model(float size = 1, bool isOffline = true)
    {
        var made = new GameObject("Model");
        // Components on an inactive object do not wake yet. When the object is switched on below,
        // the card finds the renderers, the size and its offline flag already in place.
        made.SetActive(false);
        made.AddComponent<CardConfig>().size = size;
        made.AddComponent<Animator>();
        made.AddComponent<SkinnedMeshRenderer>().sharedMaterials = [new Material("Figure"), new Material("Flat Shadow") { name = "Shadow" }];
        made.AddComponent<SpriteRenderer>();
        var card = made.AddComponent<Card>();
        card.isOffline = isOffline;
        made.SetActive(true);
        return card;
    }

    protected static BattleActorNode Node(int order = 0, Vector3 at = default, bool isBoss = false)
    {
        var node = new GameObject("Node " + order).AddComponent<BattleActorNode>();
        node.transform.position = at;
        node.order = order;
        // The role is made here because nodes of these tests have no battle that would supply one.
        node.role = new Role(null) { isBoss = isBoss };
        return node;
    }

    protected static BattleActorNode Attached(int order, Vector3 at)
    {
        BattleActorNode node = Node(order, at);
        node.AttachActor(Model().gameObject, false, false);
        return node;
    }
}
