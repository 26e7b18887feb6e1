/*
 * Lets the physics body carry the knife while its hits are planned ahead. Fire sets the velocity
 * and casts one ray along it; Expect books a delayed call for each thing met, until one of them
 * stops the knife. Men and breakable things are looked for again on the same ray when the call
 * comes, as they may have moved. SetSpeedRatio only counts if called before Fire.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>A knife that knows at once what it will hit, and does it when it arrives. No weapon of this game has it.</summary>
public class BulletFireBehaviour : Component
{
    Vector3 _startPos;
    Ray _fireRay;
    Body _rigidBody;
    float _speedRatio = 1;

    /// <summary>Metres a second.</summary>
    Vector3 _totalVelocity;
    int _aimLv;

    public override void Awake()
    {
        _rigidBody = KnifeHits.FindBody(gameObject, false);
        // The planned ray and delays assume a straight flight at constant speed, which gravity
        // would bend.
        _rigidBody.useGravity = false;
    }

    public void SetSpeedRatio(float ratio) => _speedRatio = ratio;

    public void Fire(Vector3 dir, int aimLv)
    {
        KnifeHits.PlayThrowSound();
        PlayShootEffect();
        _aimLv = aimLv;
        _totalVelocity = dir * _speedRatio * BattleConst.BulletSpeedRatio;
        _startPos = transform.position;
        _rigidBody.velocity = _totalVelocity;
        // Comes last, because it reads the start, velocity and stage set above.
        FirePhysicsRaycast();
    }

    public void FirePhysicsRaycast()
    {
        _fireRay = new Ray(_startPos, _totalVelocity);
        foreach (RayHit hit in KnifeHits.Sorted(Physics.RaycastAll(_fireRay, BattleManagerBehaviour.SightLength), _startPos))
            if (!Expect(hit)) return;
    }

    /// <returns>Whether it goes on behind that.</returns>
    bool Expect(RayHit hit)
    {
        GameObject met = hit.gameObject;
        // Distance by speed gives seconds: 12 metres at 24 metres a second arrive after 0.5.
        float delay = Vector3.Distance(hit.point, transform.position) / _totalVelocity.magnitude;
        switch ((BattleLayer)met.layer)
        {
            case BattleLayer.BattleBackground or BattleLayer.BattleGround:
                After(delay, () => End(hit.point));
                return false;
            case BattleLayer.BattleRole:
                VibratetUtil.Vibratet();
                After(delay, () =>
                {
                    // A man who has left the line by now is not hit.
                    if (!HitPhysicsRaycast(hit.collider)) return;
                    if (met.transform.parent.GetComponent<BattleRoleBehaviour>().Exists(out BattleRoleBehaviour role)) role.OnHitEvent(met.name == "Head", (int)KnifeHits.DrawDamage(static line => Log.Info(line)));
                    End(hit.point);
                });
                return false;
            case BattleLayer.BattleBarrel when KnifeHits.IsGrass(met):
                After(delay, () => KnifeHits.Rustle(met));
                return true;
            case BattleLayer.BattleBarrel when met.GetComponent<BrokenBehaviour>().Exists(out BrokenBehaviour thing) && !thing.isBroken:
                // Decided at the throw, from the stage the thing shows then. With three stages and
                // stage 1 showing, strength 1 gives 2 > 2, which stops the knife; strength 2 gives
                // 3 > 2, and what lies behind is planned too.
                bool goesThrough = thing.CheckCanThrough(_aimLv);
                After(delay, () =>
                {
                    if (!HitPhysicsRaycast(hit.collider)) return;
                    if (thing.hitEffectName.Length > 0) PlayHitEffect(hit.point, "Battle/HitEffect/" + thing.hitEffectName, 2);
                    // Only a thing that still stands takes the knife away; one that flies apart
                    // lets it go on.
                    if (thing.OnTriggerBreak(hit.point, _aimLv)) LoseEffect();
                });
                return goesThrough;
            // Things already broken, and those without a BrokenBehaviour, end up here and do not
            // stop the knife.
            default:
                return true;
        }
    }

    void After(float seconds, Action call) => Tweens.Later(seconds, call).TiedTo(this);

    void End(Vector3 at)
    {
        PlayHitEffect(at, KnifeHits.Effect, 0.2f);
        LoseEffect();
    }

    /// <returns>Whether it is still in the knife's way.</returns>
    public bool HitPhysicsRaycast(Collider checkCollider) => Physics.RaycastAll(_fireRay, BattleManagerBehaviour.SightLength).Any(hit => hit.collider == checkCollider);

    public void PlayHitEffect(Vector3 pos, string effectName, float time) => KnifeHits.ShowEffect(transform.parent, pos, effectName, time);
    public void PlayShootEffect() => KnifeHits.ShowShootEffect(transform);
    public void LoseEffect() => InstanceManager.Recycle.RecycleTran(transform);
}
