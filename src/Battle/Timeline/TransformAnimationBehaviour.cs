using Ostrel.Battle;

/// <summary>Adds the movement of a clip to an actor's place and its bars, and takes it away again when the clip ends.</summary>
[Serializable]
public class TransformAnimationBehaviour : TimelineBehaviour
{
    record struct TransformSnapshot(Vector3 pos, Rotation rotate, Vector3 scale);

    /// <summary>Moves, turns and scales one object without children.</summary>
    public Clip clip;

    /// <summary>The offset is mirrored for actors that look the other way.</summary>
    public bool shouldDistinguishNodeFoward;

    /// <summary>Up and down are mirrored for the others.</summary>
    public bool shouldInvertYAxis;
    [NotStored] public BattleActorNode node;

    /// <summary>Plays the clip, unseen.</summary>
    GameObject dummy;
    TransformSnapshot node_shot, hud_shot;

    Transform hud => node.Hud == null ? null : node.Hud.transform;

    public override void OnGraphStart(Playable playable)
    {
        if (node == null) return;
        node_shot = TakeSnapshot(node.transform);
        if (hud != null) hud_shot = TakeSnapshot(hud);
    }

    public override void OnFrame(Playable playable)
    {
        if (node == null || node.card == null || clip == null) return;
        // Each end of the clip takes it away, and the clip may begin again.
        if (dummy == null) dummy = new GameObject("TransformAnimationDummy");
        clip.Sample(dummy, (float)playable.time);
        ApplyAnimation(node.transform, node_shot, dummy.transform);
        if (hud != null) ApplyAnimation(hud, hud_shot, dummy.transform);
    }

    public override void OnPause(Playable playable) { if (playable.frameTime > 0) CleanUp(); }
    public override void OnGraphStop(Playable playable) => CleanUp();

    void CleanUp()
    {
        if (dummy != null) Destroy(dummy);
        dummy = null;
        if (node == null) return;
        Restore(node.transform, node_shot);
        if (hud != null) Restore(hud, hud_shot);
    }

    static TransformSnapshot TakeSnapshot(Transform transform) => new(transform.localPosition, transform.localRotation, transform.localScale);

    static void Restore(Transform transform, in TransformSnapshot snapshot) =>
        (transform.localPosition, transform.localRotation, transform.localScale) = (snapshot.pos, snapshot.rotate, snapshot.scale);

    void ApplyAnimation(Transform transform, in TransformSnapshot snapshot, Transform animated)
    {
        Vector3 offset = animated.localPosition;
        if (shouldDistinguishNodeFoward) ApplySign(node.torward, ref offset);
        transform.localPosition = snapshot.pos + offset;
        transform.localRotation = snapshot.rotate * animated.localRotation;
        transform.localScale = snapshot.scale * animated.localScale;
    }

    void ApplySign(Vector3 direction, ref Vector3 value)
    {
        if (direction.x < 0) value.x = -value.x;
        if (shouldInvertYAxis ? direction.y > 0 : direction.y < 0) value.y = -value.y;
        if (direction.z < 0) value.z = -value.z;
    }
}
