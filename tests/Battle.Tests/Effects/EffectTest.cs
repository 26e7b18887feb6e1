/*
 * Builds the small world that the effect tests share: a pool, a stage that is its own centre, and
 * actors made of a node with a bare model. Derived classes call Node for actors, Part for children
 * of a template and Near to compare positions.
 */
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Battle;

namespace Battle.Tests;

/// <summary>A few actors on bare ground, and templates with bare parts.</summary>
public abstract class EffectTest : EngineTest
{
    protected readonly BattleActorManager stage;

    protected EffectTest()
    {
        GameObjectPool.Initialize();
        stage = new GameObject("Stage").AddComponent<BattleActorManager>();
        stage.center = stage.transform;
    }

    /// <summary>
    /// The given order serves as Position too, so a test sets both with one number. All four points
    /// of the config are zero, so an effect attached to any of them lands where the node stands,
    /// and tests can compare with plain coordinates.
    /// </summary>
    protected BattleActorNode Node(float x, float y, float z, int order = 0)
    {
        var node = new GameObject("Node").AddComponent<BattleActorNode>();
        node.transform.position = new Vector3(x, y, z);
        (node.manager, node.order, node.Position) = (stage, order, order);
        var model = new GameObject("Model");
        model.transform.SetParent(node.transform, false);
        CardConfig config = model.AddComponent<CardConfig>();
        (config.shifaPoint, config.shoujiPoint, config.buffHeadPoint, config.buffCenterPoint) = (Vector3.zero, Vector3.zero, Vector3.zero, Vector3.zero);
        node.card = model.AddComponent<Card>();
        node.card.config = config;
        return node;
    }

    protected static GameObject Part(string name, GameObject under)
    {
        var part = new GameObject(name);
        part.transform.SetParent(under.transform, false);
        return part;
    }

    /// <summary>
    /// Allows a distance below 0.001, as positions that passed through several transforms rarely
    /// match to the last bit.
    /// </summary>
    protected static void Near(Vector3 wanted, Vector3 found) => Assert.True((wanted - found).magnitude < 1e-3f, "wanted " + wanted + ", found " + found);
}
