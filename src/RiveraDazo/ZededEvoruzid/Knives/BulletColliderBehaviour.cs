/*
 * Flies by moving its transform a little each frame and leaves it to the engine's trigger call to
 * find what it touches; Fire gives it direction and stage first.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>A slow knife that breaks what it touches. No weapon of this game has it.</summary>
public class BulletColliderBehaviour : Component
{
    Vector3 _startPos;
    float _speedRatio = 1;
    Vector3 _totalVelocity;
    int _aimLv;
    Body _rigidBody;

    public override void Awake() => _rigidBody = KnifeHits.FindBody(gameObject, true);

    public void Fire(Vector3 dir, int aimLv)
    {
        _aimLv = aimLv;
        _totalVelocity = dir * _speedRatio * BattleConst.BulletSpeedRatio;
        _startPos = transform.position;
    }

    /// <summary>
    /// A hundredth of the velocity each frame, however long the frame takes; before Fire that is
    /// zero and the knife rests.
    /// </summary>
    public override void Update() => transform.position += _totalVelocity * 0.01f;

    public override void OnTriggerEnter(Collider other)
    {
        Log.Info(other.name);
        // Once a thing is broken, further touches leave it alone.
        if (other.gameObject.layer == (int)BattleLayer.BattleGround && other.GetComponent<BrokenBehaviour>().Exists(out BrokenBehaviour thing) && !thing.isBroken)
            thing.OnTriggerBreak(Vector3.zero, _aimLv);
    }

    public void PlayHitEffect(Vector3 pos, string effectName, float time) => KnifeHits.ShowEffect(transform.parent, pos, effectName, time);
    public void LoseEffect() => InstanceManager.Recycle.RecycleTran(transform);
}
