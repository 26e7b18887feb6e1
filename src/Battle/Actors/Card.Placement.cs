namespace Ostrel.Battle;

// Where a card stands, how large it is, and its points. All points are world positions; "space" is not used.
public partial class Card
{
    readonly Dictionary<string, Transform> boneCache = new();

    /// <summary>Puts the card on a node.</summary>
    /// <param name="bounds">Not used.</param>
    /// <param name="space">The node.</param>
    /// <param name="order">The stage position, which chooses the row. Beyond the twelve the last row's size stays.</param>
    public void SetupTransform(Bounds bounds, Transform space, int order)
    {
        if (config == null)
        {
            config = GetComponent<CardConfig>();
            Log.Error("Config is null name:" + name, this);
        }
        if (space == null) Log.Error("space is null", this);
        if (order <= 12) thisOrderSize = layerScale[3 - Math.Clamp(order / 3, 0, 3)];
        transform.SetParent(space, false);
        transform.localPosition = Vector3.zero;
        // Kept: the points turn with the rotation that the card still has, not with the one below.
        config.ResetCurScale();
        float size = config.size * BossScale() * thisOrderSize;
        config.SetCurScale(size * (isBoss && BattlePlayer.Instance != null ? BattlePlayer.Instance.bossAddAnchorScale : 1));
        transform.localScale = Vector3.one * size;
        transform.localRotation = Rotation.identity;
        // What was asked for earlier belongs to another place, maybe in another battle.
        isTransDirt = false;
    }

    /// <summary>How much larger the running battle shows this card for being a boss.</summary>
    internal float BossScale() => isBoss && BattlePlayer.Instance != null ? BattlePlayer.Instance.bossScale : 1;

    /// <summary>Back to the size of its row, in the next frame.</summary>
    public void SetActorConfigScale() => SetDrityScale(Vector3.one * (config.size * BossScale() * thisOrderSize));

    public Vector3 LocalToSpace(Vector3 point, Transform space, Transform overrideTrans) => point + (overrideTrans != null ? overrideTrans : transform).position;

    public Vector3 GetAnchorPoint(Transform space) => LocalToSpace(config.oriAnchor, space, null);
    public Vector3 GetBuffHeadPoint(Transform space) => LocalToSpace(config.oriBuffHeadPoint, space, null);
    public Vector3 GetBuffCenterPoint(Transform space) => LocalToSpace(config.oriBuffCenterPoint, space, null);

    /// <summary>Where the actor's own effects start.</summary>
    public Vector3 GetShifaPoint(Transform space) => LocalToSpace(config.oriShifaPoint, space, null);

    /// <summary>Where effects aimed at the actor land: at its place on the stage, also while the card is away from it.</summary>
    public Vector3 GetShoujiPoint(Transform space)
    {
        var node = GetComponentInParent<BattleActorNode>(true);
        return LocalToSpace(config.oriShoujiPoint, space, node == null ? null : node.transform);
    }

    /// <summary>The last active one of this name, or null.</summary>
    public Transform GetBonePointByName(string boneName)
    {
        if (boneCache.TryGetValue(boneName, out Transform bone) && bone != null) return bone;
        foreach (Transform one in GetComponentsInChildren<Transform>())
            if (one.name == boneName) boneCache[boneName] = bone = one;
        return bone == null ? null : bone;
    }

    public Card GetAvatarCard()
    {
        Card last = this;
        while (last.avatar != null) last = last.avatar;
        return last;
    }

    public void SetSimplifyMesh(bool useMeshSimplify)
    {
        if (config == null || config.cardMeshSimplifys is null) return;
        // Kept: only every third.
        for (int i = 0; i < config.cardMeshSimplifys.Count; i += 3)
            if (config.cardMeshSimplifys[i] != null) config.cardMeshSimplifys[i].SetMeshSimplify(useMeshSimplify);
    }
}
