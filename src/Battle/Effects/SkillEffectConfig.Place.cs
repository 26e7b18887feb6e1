/*
 * Moves the effect's parts to world positions taken from the battle nodes, once when a skill is
 * set up and then every frame for what must follow something. The two-node Tweak keeps a fixed
 * order: PlaceSource settles the start, PlaceDest the aim in currDestPos, and UpdateFlyingEffect
 * stretches flying parts between them. Update then moves body parts with their actor and lays
 * flying parts that start at a bone. Initialize has to run before that Tweak, because thisIndex
 * and dicHideObjects decide which parts are touched; Reset clears IsInit, and Update does nothing
 * until the next Tweak.
 */
namespace Ostrel.Battle;

public partial class SkillEffectConfig
{
    /// <summary>Positions below this one are the lower side.</summary>
    const int UpperSide = 6;

    /// <summary>The node of an effect that has no target.</summary>
    ActorNodeBase baseNode;
    BattleActorNode SourceNode;

    /// <summary>The caster stands on the lower side.</summary>
    bool isBodyRevert;

    /// <summary>What flying parts aim at.</summary>
    Vector3 currDestPos;

    /// <summary>Flying parts start at a bone and follow it.</summary>
    bool needUpdateSource;
    bool IsInit;
    Transform targetBodyTrans;
    ActorNodeBase targetNode;

    /// <summary>For an effect on one actor: its body parts follow that actor from the next frame on.</summary>
    public void Tweak(ActorNodeBase uiNode)
    {
        IsInit = true;
        baseNode = uiNode;
    }

    /// <summary>
    /// Needs a source, whose order and position are read unchecked. dest may be null: nothing then
    /// counts as from afar, and a Point target falls back to the world's origin.
    /// </summary>
    public void Tweak(BattleActorNode source, BattleActorNode dest)
    {
        SourceNode = source;
        IsInit = true;
        isBodyRevert = source.order < UpperSide;
        Vector3 start = GetShifaPosClamped(source);
        bool fromAfar = dest != null && source.transform.position.z > dest.transform.position.z;
        if (sourceEffects.Length > 0) PlaceSource(source, fromAfar, ref start);
        PlaceDest(source, dest, fromAfar);
        foreach (FlyEffectNode fly in flyEffects)
        {
            // The next frame lays it, from where the bone is then.
            needUpdateSource = !string.IsNullOrEmpty(fly.StartBone);
            if (needUpdateSource) continue;
            // Point keeps the aim that PlaceDest left. The other kinds replace it, and as the
            // field is shared, later parts and Update see the new aim. The cast goes by number, so
            // both enums must number their kinds alike.
            if (fly.CreatePoint != FlyEffectNode.RangeType.Point) currDestPos = PointOf((PointEffectNode.RangeType)fly.CreatePoint, dest) ?? currDestPos;
            UpdateFlyingEffect(start, currDestPos, fly);
        }
    }

    void PlaceSource(BattleActorNode source, bool fromAfar, ref Vector3 start)
    {
        // A single entry is looked at whatever the index, which avoids the error below. Initialize
        // has hidden it for instances after the first, so they keep the casting point as their
        // start.
        int k = sourceEffects.Length == 1 ? 0 : thisIndex;
        if (k >= sourceEffects.Length)
        {
            Log.Error(string.Format("Source is not compare to the hitIndex，Length={0}，hit={1}", sourceEffects.Length, thisIndex));
            k = 0;
        }
        if (k < 0 || sourceEffects[k] is not { } node || !IsShown(node)) return;
        if (node.forceGround) start.y = GetCenterPosClamped(source).y;
        else if (node.offset != Vector3.zero && source.card != null)
        {
            Vector3 offset = node.offset;
            if (node.flipBySide && fromAfar) offset.z = -offset.z;
            // All three axes grow by the card's x scale: offset (0, 1, 2), flipped from afar, at
            // scale 1.5 adds (0, 1.5, -3) to the card's position.
            start = source.card.transform.position + offset * source.card.transform.localScale.x;
        }
        UpdateEffect(node.m_Effect, start);
        TurnBySide(node, fromAfar);
    }

    void PlaceDest(BattleActorNode source, BattleActorNode dest, bool fromAfar)
    {
        Vector3 main = Vector3.zero;
        foreach (DestEffectNode node in destEffects)
        {
            if (!IsShown(node)) continue;
            Vector3 at = PointOf(node.CreatePoint, dest) ?? Vector3.zero;
            if (node.forceGround) at.y = GetCenterPosClamped(source).y;
            UpdateEffect(node.m_Effect, at);
            currDestPos = at;
            if (node.isMainTarget) main = at;
            TurnBySide(node, fromAfar);
        }
        // The main target's place wins over the last one shown, wherever it is in the array: main
        // at (1, 0, 5) followed by another at (3, 0, 5) leaves (1, 0, 5). A main place of zero
        // counts as none.
        if (main != Vector3.zero) currDestPos = main;
    }

    /// <summary>
    /// The null test comes first because a dictionary throws on a null key.
    /// </summary>
    bool IsShown(EffectNode node) => node.m_Effect != null && !dicHideObjects.ContainsKey(node.m_Effect);

    static void TurnBySide(PointEffectNode node, bool fromAfar) { if (node.flipBySide) node.m_Effect.transform.localRotation = Rotation.Euler(0, fromAfar ? 180 : 0, 0); }

    Vector3? PointOf(PointEffectNode.RangeType kind, BattleActorNode dest) => kind switch
    {
        PointEffectNode.RangeType.Point => GetShoujiPosClamped(dest),
        PointEffectNode.RangeType.Row => GetRowPosClamped(dest),
        PointEffectNode.RangeType.Team => GetAreaPosClamped(dest),
        PointEffectNode.RangeType.Center => GetCenterPosClamped(dest),
        _ => null,
    };

    /// <summary>Aims a flying part from the first point at the second, and stretches it to that length.</summary>
    public void UpdateFlyingEffect(Vector3 shifaPos, Vector3 shoujiPos, FlyEffectNode item)
    {
        if (!IsShown(item)) return;
        if (item.forceGround && SourceNode != null) shifaPos.y = shoujiPos.y = GetCenterPosClamped(SourceNode).y;
        Vector3 way = shoujiPos - shifaPos;
        if (item.overrideY) way.y = 0;
        var reaching = new Reaching(shifaPos, way, item.sourcePoint, item.destPoint);
        // The ratio comes from the way after flattening: a part drawn 2 long over a way of 6 gets
        // 3, so Stretch_Z turns scale (1, 1, 1) into (1, 1, 3).
        Vector3 scale = Stretched(item.oriScale, item.stretch, reaching.Ratio(name));
        if (isBodyRevert) item.FixMirrorModle();
        Transform part = item.m_Effect.transform;
        Rotation aimed = reaching.Lay(part, scale, item.oriQuat, item.oriWorld2LocalMat, item.flipFlying ? Rotation.Euler(0, 180, 0) : null);
        // Never leaning to a side, whichever way it turned to get there.
        Vector3 degrees = aimed.eulerAngles;
        part.rotation = Rotation.Euler(degrees.x, degrees.y, flyEffectNeedReverse ? 180 : 0);
    }

    /// <summary>
    /// Stretch_None does not keep the authored scale but sets it to one; a value outside the list
    /// keeps it.
    /// </summary>
    static Vector3 Stretched(Vector3 s, FlyEffectNode.StretchMode mode, float ratio) => mode switch
    {
        FlyEffectNode.StretchMode.Stretch_XYZ => s * ratio,
        FlyEffectNode.StretchMode.Stretch_XZ => new Vector3(s.x * ratio, s.y, s.z * ratio),
        FlyEffectNode.StretchMode.Stretch_XY => new Vector3(s.x * ratio, s.y * ratio, s.z),
        FlyEffectNode.StretchMode.Stretch_X => new Vector3(s.x * ratio, s.y, s.z),
        FlyEffectNode.StretchMode.Stretch_Y => new Vector3(s.x, s.y * ratio, s.z),
        FlyEffectNode.StretchMode.Stretch_Z => new Vector3(s.x, s.y, s.z * ratio),
        FlyEffectNode.StretchMode.Stretch_None => Vector3.one,
        _ => s,
    };

    public override void Update()
    {
        if (!IsInit) return;
        if (bodyEffects.Length > 0) UpdateBodyEffect();
        // Only the start follows: currDestPos stays as Tweak left it, so a target that moves later
        // is not chased. The card is tested here because GetBoneTrans would otherwise log an error
        // every frame.
        if (!needUpdateSource || SourceNode == null || SourceNode.card == null) return;
        foreach (FlyEffectNode fly in flyEffects)
            if (!string.IsNullOrEmpty(fly.StartBone) && GetBoneTrans(SourceNode, fly.StartBone).Exists(out Transform bone)) UpdateFlyingEffect(bone.position, currDestPos, fly);
    }

    /// <summary>Puts the body parts where the actor, or the bone they belong to, is now.</summary>
    public void UpdateBodyEffect()
    {
        if (SourceNode != null) targetNode = SourceNode;
        else if (baseNode != null) targetNode = baseNode;
        if (targetNode == null || targetNode.card == null) return;
        foreach (BodyEffectNode body in bodyEffects)
        {
            if (!IsShown(body)) continue;
            // Starts from the card again for each part, so that a bone found for the one before is
            // not carried over.
            targetBodyTrans = targetNode.card.transform;
            if (body.hasBone)
            {
                Transform bone = GetBoneTrans(targetNode, body.BoneName);
                if (bone != null) targetBodyTrans = bone;
                else if (Application.isEditor)
                {
                    // The part still falls back to the card's place. Switching the component off
                    // keeps the error from coming back each frame; Initialize switches it on
                    // again.
                    enabled = false;
                    Log.Error("[Skill Effect] Can't find any bone names[" + body.BoneName + "], please check effect:" + name);
                }
            }
            body.m_Effect.transform.position = targetBodyTrans.position;
            if (body.synAngle) body.m_Effect.transform.rotation = targetBodyTrans.rotation;
        }
    }

    public void UpdateEffect(GameObject go, Vector3 pos) { if (go != null) go.transform.position = pos; }

    public Transform GetBoneTrans(ActorNodeBase node, string boneName)
    {
        if (node != null && node.card != null) return node.card.GetBonePointByName(boneName);
        Log.Error("node is null or card is null");
        return null;
    }

    // Nothing is clamped here, whatever the names say.
    public Vector3 GetShifaPosClamped(BattleActorNode node) => node.card == null ? node.transform.position : node.card.GetShifaPoint(node.transform);
    /// <summary>
    /// Without a card this gives zero, not the node's own place as the casting point does.
    /// </summary>
    public Vector3 GetShoujiPosClamped(BattleActorNode node) => node == null || node.card == null ? Vector3.zero : node.card.GetShoujiPoint(node.transform);
    public Vector3 GetRowPosClamped(BattleActorNode node) => StagePoints.Row(node);
    public Vector3 GetAreaPosClamped(BattleActorNode node) => StagePoints.Area(node);
    public Vector3 GetCenterPosClamped(BattleActorNode node) => StagePoints.Center(node);
}
