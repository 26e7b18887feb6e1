/*
 * Checks how NodeSnapshotManager draws an actor's card into a texture and lays that picture on a
 * mesh taken from the actor's frame. The constructor gives a node at x = 1 a rectangular frame;
 * the tests then vary the camera, the triangles of the frame and the layer, and read the corners
 * of the picture from the resulting mesh.
 */
using Ostrel.Battle;

namespace Battle.Tests;

public sealed class NodeSnapshotTests : EffectTest
{
    readonly NodeSnapshotManager snapshots;
    readonly BattleActorNode node;

    public NodeSnapshotTests()
    {
        snapshots = new GameObject("Snapshots").AddComponent<NodeSnapshotManager>();
        node = Node(1, 0, 0);
        node.Frame = Part("Frame", node.gameObject);
        node.Frame.AddComponent<MeshRenderer>().sharedMesh = Quad(0, 3, 2, 0, 2, 1);
    }

    /// <summary>
    /// A rectangle 3.2 wide and 5.5 high around the origin, with points 0 to 3 at bottom left,
    /// bottom right, top right and top left. Tests change only how the triangles join them.
    /// </summary>
    static Mesh Quad(params int[] triangles) => new()
    {
        vertices = [new(-1.6f, -2.75f, 0), new(1.6f, -2.75f, 0), new(1.6f, 2.75f, 0), new(-1.6f, 2.75f, 0)],
        triangles = triangles,
    };

    [Fact]
    public void A_node_is_pictured_once_on_a_layer_of_its_own()
    {
        Assert.Null(snapshots.Snapshot(node, true));
        Expect("Snapshot 未正确配置摄像机");
        snapshots.snapshotCamera = new GameObject("Camera").AddComponent<Camera>();
        var layers = new List<int>();
        // Notes the card's layer at the moment of drawing. A single entry with the snapshot layer
        // shows both that one picture was taken and that the card was moved for it; afterwards the
        // layer is 0 again.
        Camera.preCull += _ => layers.Add(node.card.gameObject.layer);
        NodeSnapshotManager.SnapshotInfo info = snapshots.Snapshot(node, true);
        Assert.Equal((320, 512), (info.renderTexture.width, info.renderTexture.height));
        Assert.Equal([Layers.Number("Snapshot")], layers);
        Assert.Equal(0, node.card.gameObject.layer);
        // With false as the second argument the stored picture comes back, the same object and not
        // a new one.
        Assert.Same(info, snapshots.Snapshot(node, false));
        Assert.Equal(new Vector3(1, 0, -5), info.displayGameObject.transform.position);
        // The corner is relative to the node: the frame's own top left, although the node stands
        // at x = 1.
        Near(new Vector3(-1.6f, 2.75f, 0), info.tlPos);
        Assert.Equal((new Vector2(0, 0), new Vector2(1, 1)), (info.normalizedPos[0], info.normalizedPos[2]));
        // Around the outline the points follow as 0, 3, 2, 1 and get the corners 0 0, 0 1, 1 1, 1
        // 0 in turn. Listed by point number, that reads as the text expected here.
        Assert.Equal("0 0, 1 0, 1 1, 0 1", Corners(info));
        snapshots.Clear();
        Assert.Null(snapshots.GetCachedSnapshot(node.gameObject));
    }

    static string Corners(NodeSnapshotManager.SnapshotInfo info) => string.Join(", ", info.mesh.GetUVs(1).Select(c => c.x + " " + c.y));

    /// <summary>
    /// The triangles share the side from 0 to 3 instead of a diagonal, so they do not form the
    /// rectangle. The corners are then dealt out to the points 0 to 3 as they come: point 1 gets 0
    /// 1, although it lies at the bottom right.
    /// </summary>
    [Fact]
    public void An_outline_that_cannot_be_followed_keeps_the_order_of_its_points()
    {
        node.Frame.GetComponent<MeshRenderer>().sharedMesh = Quad(0, 3, 1, 3, 0, 2);
        snapshots.snapshotCamera = new GameObject("Camera").AddComponent<Camera>();
        Assert.Equal("0 0, 0 1, 1 1, 1 0", Corners(snapshots.Snapshot(node, true)));
    }

    [Fact]
    public void Without_its_layer_there_is_no_picture()
    {
        var other = new GameObject("Other");
        // Inactive while it is set up, so that the component wakes only after its layer and camera
        // have been filled in.
        other.SetActive(false);
        NodeSnapshotManager manager = other.AddComponent<NodeSnapshotManager>();
        (manager.snapshotLayer, manager.snapshotCamera) = ("Nowhere", new GameObject("Camera").AddComponent<Camera>());
        other.SetActive(true);
        Assert.Null(manager.Snapshot(node, false));
        Expect("Nowhere");
        Assert.Equal(0, node.card.gameObject.layer);
    }
}
