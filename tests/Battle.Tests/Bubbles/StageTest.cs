/*
 * Sets up a battle stage from the installed content for the tests of bubbles, banners and
 * cutscenes. The constructor builds the player and the component hub, links them to each other,
 * adds camera, bars and the bubble layer, and finally places two actors. Derived classes add what
 * they need to the hub and reach the actors through Node. The order counts: the actors come last
 * because they are registered with the player.
 */
using Engine;
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Battle;
using Ostrel.UI;
using Packer;

namespace Battle.Tests.Bubbles;

/// <summary>A stage with the templates of the content, and actors 1 and 2 on it.</summary>
public abstract class StageTest : EngineTest
{
    private protected readonly BattlePlayer player;
    private protected readonly BattleComponentHub hub;
    private protected readonly BattleTalkingBubbleManager bubbles;

    protected StageTest() : base(new HostOptions { installFolder = ProjectContent.InstallFolder })
    {
        GameObjectPool.Initialize();
        player = new GameObject("Battle", typeof(BattlePlayer)).GetComponent<BattlePlayer>();
        // A fixed seed makes random choices the same in each run.
        player.InitializeRandom(7);
        hub = player.hub = new GameObject("Stage", typeof(BattleComponentHub)).GetComponent<BattleComponentHub>();
        hub.player = player;
        hub.battleCamera = new GameObject("Camera", typeof(Camera)).GetComponent<Camera>();
        // The camera stands back along z so that the actors and layers around the origin lie in
        // front of it.
        hub.battleCamera.transform.position = new Vector3(0, 0, -20);
        hub.battleCamera.orthographic = true;
        var bars = new GameObject("Bars", typeof(Canvas), typeof(CanvasScaler));
        bars.transform.SetParent(hub.transform, false);
        hub.hudManager = bars.AddComponent<BattleHudManager>();
        hub.hudManager.style = new BattleHudStyle { buffIcons = Load<SpriteAssets>("widgets/lists/icons.asset") };

        GameObject layer = Copy(Load<GameObject>("art/battle/bubbles/layer.prefab"), hub.transform);
        layer.GetComponent<Canvas>().worldCamera = hub.battleCamera;
        bubbles = hub.bubbleManager = layer.GetComponent<BattleTalkingBubbleManager>();
        bubbles.hub = hub;
        Stand(1, 0);
        // The second actor takes position 7, which counts as the upper side; the banner tests rely
        // on that.
        Stand(2, 7);
    }

    /// <summary>
    /// The asset is named after its file: "art/battle/banners/banners.asset" is opened as a bundle
    /// and "banners" is loaded from it.
    /// </summary>
    private protected static T Load<T>(string path) where T : EngineObject =>
        Bundle.Open(BaseLoader.GetStreamingAssetsPath() + path).Load<T>(System.IO.Path.GetFileNameWithoutExtension(path));

    void Stand(uint id, int position)
    {
        // The actor must be registered first, since the bubble data and the role are looked up by
        // its id.
        player.RegisterActor(id, position, "model");
        player.SetActorBubbleData(id, "Actor " + id, 3, "first", "second", 1, "words");
        Role role = player.GetRole(id, true);
        BattleActorNode node = role.node = new GameObject("Place " + position).AddComponent<BattleActorNode>();
        (node.role, node.bubbleStyle, role.roleGO) = (role, BubbleStyle.TopRight, new GameObject("Model", typeof(CardConfig)));
        // Role, style and model are assigned before attaching, so the node knows whom it carries
        // when the actor arrives.
        node.AttachActor(role.roleGO, false, false);
    }

    private protected BattleActorNode Node(uint id) => player.GetRole(id, true).node;
}
