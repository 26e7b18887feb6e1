using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>
/// Takes still pictures of what actors show within the frames of their nodes. Scripts may get a flat copy of the frame with the
/// picture on it, to move or break it.
/// </summary>
[ScriptSlots]
public partial class NodeSnapshotManager : Component
{
    /// <summary>Only what is to be seen lies on this layer while a picture is taken.</summary>
    public string snapshotLayer = "Snapshot";

    /// <summary>Pixels.</summary>
    public int MaxTextureSize = 512;

    /// <summary>Pixels a metre.</summary>
    public float unit2pixelScale = 100;

    /// <summary>From the middle of the frame.</summary>
    public Vector3 cameraPosOffset = new(0, 0, -10);

    /// <summary>From the node.</summary>
    public Vector3 displayPosOffset = new(0, 0, -5);
    public Material displayMaterail;
    public Camera snapshotCamera;

    int snapshot_layer = -1;
    readonly Dictionary<GameObject, SnapshotInfo> snapshotCached = new();

    public override void Awake() => snapshot_layer = Layers.Number(snapshotLayer);
    public override void OnDestroy() => Clear();

    /// <summary>The node's picture. It is taken once, until <see cref="Clear"/>.</summary>
    /// <param name="source">The node.</param>
    /// <param name="createDisplayPlane">Whether a new picture gets a copy of the frame that shows it.</param>
    public SnapshotInfo Snapshot(BattleActorNode source, bool createDisplayPlane)
    {
        if (!Config.EnableMoveAttackBehaviour) return null;
        if (snapshotCamera == null)
        {
            Log.Error("Snapshot 未正确配置摄像机");
            return null;
        }
        if (snapshotCached.TryGetValue(source.gameObject, out SnapshotInfo info)) return info;
        if (snapshot_layer < 0)
        {
            Log.Error("there is no layer '" + snapshotLayer + "' for snapshots; name one in content/names.yaml");
            return null;
        }
        if (source.Frame == null || !source.Frame.TryGetComponent(out MeshRenderer frame) || frame.sharedMesh == null) return null;

        Bounds bounds = frame.bounds;
        if (!TakePicture(source.gameObject, bounds).Exists(out RenderTarget picture)) return null;
        info = new SnapshotInfo { srcGameObject = source.gameObject, renderTexture = picture };
        if (createDisplayPlane) AddDisplay(info, source, bounds);
        return snapshotCached[source.gameObject] = info;
    }

    RenderTarget TakePicture(GameObject node, Bounds bounds)
    {
        RenderTarget picture = RenderTarget.Borrow(Pixels(bounds.size.x), Pixels(bounds.size.y));
        snapshotCamera.targetTexture = picture;
        snapshotCamera.transform.position = bounds.center + cameraPosOffset;
        snapshotCamera.aspect = bounds.size.x / bounds.size.y;
        snapshotCamera.orthographicSize = bounds.size.y / 2;
        var before = new SnapshotState();
        before.AddGamgeObject(node);
        try
        {
            before.SetLayers(snapshot_layer);
            snapshotCamera.Render();
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
            RenderTarget.GiveBack(picture);
            return null;
        }
        finally
        {
            snapshotCamera.targetTexture = null;
            before.Reset();
        }
        return picture;
    }

    int Pixels(float metres) => Math.Clamp((int)MathF.Ceiling(metres * unit2pixelScale), 1, MaxTextureSize);

    public SnapshotInfo GetCachedSnapshot(GameObject node) => node == null ? null : snapshotCached.GetValueOrDefault(node);

    /// <summary>Gives all pictures back. The copies that showed them stay, empty, until scripts destroy them.</summary>
    public void Clear()
    {
        foreach (SnapshotInfo info in snapshotCached.Values)
        {
            RenderTarget.GiveBack(info.renderTexture);
            info.renderTexture = null;
            if (info.mesh != null) info.mesh.Clear();
            info.mesh = null;
        }
        snapshotCached.Clear();
    }
}
