/*
 * Places the parts of an effect for one caster and one target. Tweak works out the points, moves
 * each slot's part to its own, and hands start and end to StretchFlyingEffect; Update then keeps
 * the body part on the caster's card. The caster's node must not be null, while a missing target
 * puts the end at the world origin when destAreaEffect is empty.
 */
namespace Ostrel.Battle;

public partial class ParticleConfig
{
    public void Tweak(BattleActorNode source, BattleActorNode dest)
    {
        Vector3 start = GetShifaPosClamped(source), center = GetCenterPosClamped(source);
        Vector3 end = destAreaEffect == null ? GetShoujiPosClamped(dest) : GetAreaPosClamped(dest);
        UpdateEffect(sourceEffect, start);
        UpdateEffect(sourceRowEffect, GetRowPosClamped(source));
        UpdateEffect(sourceAreaEffect, GetAreaPosClamped(source));
        UpdateEffect(destEffect, end);
        // UpdateEffect skips an empty slot itself, but its argument would still be worked out; the
        // test spares that for a target that may be missing.
        if (destRowEffect != null) UpdateEffect(destRowEffect, GetRowPosClamped(dest));
        UpdateEffect(destAreaEffect, end);
        UpdateEffect(centerEffect, center);
        if (bodyEffect != null) bodyTrans = source.card == null ? null : source.card.transform;
        FlipCenterEffect(source, dest, center);
        StretchFlyingEffect(start, end);
    }

    public override void Update() { if (bodyTrans != null && bodyEffect != null) bodyEffect.transform.SetPose(bodyTrans.position, bodyTrans.rotation); }

    public void UpdateEffect(GameObject go, Vector3 pos) { if (go != null) go.transform.position = pos; }

    public void FlipCenterEffect(BattleActorNode source, BattleActorNode dest, Vector3 center)
    {
        // Initialize may have switched the part off for the instance of a further target; it is
        // then left as it is.
        if (centerFlipedEffect == null || !centerFlipedEffect.activeSelf) return;
        centerFlipedEffect.transform.position = center;
        // A caster at y 3 and a target at y -2 give 180 degrees; equal heights or no target give
        // 0.
        bool fromAbove = dest != null && source.transform.position.y > dest.transform.position.y;
        centerFlipedEffect.transform.localRotation = Rotation.Euler(0, 0, fromAbove ? 180 : 0);
    }

    /// <summary>
    /// Aims at the target's own point even when destAreaEffect is set, unlike Tweak.
    /// </summary>
    public void StretchFlyingEffect(BattleActorNode source, BattleActorNode dest) => StretchFlyingEffect(GetShifaPosClamped(source), GetShoujiPosClamped(dest));

    public void StretchFlyingEffect(Vector3 shifaPos, Vector3 shoujiPos)
    {
        if (flyingEffect == null) return;
        var reaching = new Reaching(shifaPos, shoujiPos - shifaPos, sourcePoint, destPoint);
        float ratio = reaching.Ratio(name);
        // Worked out from the scale that Awake stored, not the present one, so repeated calls do
        // not build up. With oriScale (1, 2, 1) and ratio 3, Stretch_Z gives (1, 2, 3), and both
        // Stretch_Y and Stretch_Default give (1, 6, 1).
        Vector3 scale = stretch switch
        {
            StretchMode.Stretch_XYZ => oriScale * ratio,
            StretchMode.Stretch_X => new Vector3(oriScale.x * ratio, oriScale.y, oriScale.z),
            StretchMode.Stretch_Z => new Vector3(oriScale.x, oriScale.y, oriScale.z * ratio),
            StretchMode.Stretch_None => Vector3.one,
            _ => new Vector3(oriScale.x, oriScale.y * ratio, oriScale.z),
        };
        reaching.Lay(flyingEffect.transform, scale, oriQuat, oriWorld2LocalMat, flipFlying ? Rotation.Euler(0, 0, 180) : null);
    }

    // Nothing is clamped here, whatever the names say.
    public Vector3 GetShifaPosClamped(BattleActorNode node) =>
        node.card == null || overrideSourcePoint ? node.transform.position : node.card.GetAvatarCard().GetShifaPoint(node.transform);

    public Vector3 GetShoujiPosClamped(BattleActorNode node)
    {
        if (node == null || node.card == null) return Vector3.zero;
        return overrideDestPoint || forceDestGround ? node.transform.position : node.card.GetAvatarCard().GetShoujiPoint(node.transform);
    }

    public Vector3 GetRowPosClamped(BattleActorNode node) => StagePoints.Row(node);
    public Vector3 GetAreaPosClamped(BattleActorNode node) => StagePoints.Area(node);
    public Vector3 GetCenterPosClamped(BattleActorNode node) => StagePoints.Center(node);
}
