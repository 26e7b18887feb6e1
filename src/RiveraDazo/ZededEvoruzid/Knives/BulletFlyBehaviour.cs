namespace ZizedOzoziru.QoppGame;

/// <summary>
/// A thrown knife. It moves the same way in each frame, however long that takes, so slow motion does not slow it. It sticks in what
/// it hits.
/// </summary>
public class BulletFlyBehaviour : Component
{
    Vector3 _startPos;
    Ray _fireRay;
    float _speedRatio = 1;

    /// <summary>The way of a frame.</summary>
    Vector3 _totalVelocity;
    int _aimLv;
    Action _doneCall;
    string _atkEffect = "";
    Vector3 _lastPos;

    /// <summary>From the player's eye to what he aimed at, and how far that is from there and from the hand; 0 without an aim.</summary>
    Ray sight;
    float sightLength, aimLength;

    /// <summary>The man whom he aimed at, and where.</summary>
    Transform prey;
    Vector3 preyPlace, aim;

    /// <summary>Metres in a frame; who goes farther has vanished.</summary>
    const float LongestStep = 0.5f;

    /// <summary>What this knife has dealt with.</summary>
    public HashSet<GameObject> hitTargetDic = new();

    /// <summary>It flies no more.</summary>
    public bool mHitLock;

    public void SetSpeedRatio(float ratio) => _speedRatio = ratio;
    public void SetAtkEffect(string effectName) => _atkEffect = effectName;

    /// <summary>Before <see cref="Fire"/>: what the player sees free is reached, though the hand is lower than his eye.</summary>
    internal void Aim(Ray sight, RayHit seen)
    {
        _startPos = transform.position;
        AimAt(sight, seen.point);
        if ((BattleLayer)seen.gameObject.layer != BattleLayer.BattleRole) return;
        prey = seen.transform.parent;
        preyPlace = prey.position;
    }

    void AimAt(Ray sight, Vector3 at) => (this.sight, aim, sightLength, aimLength) = (sight, at, Vector3.Distance(sight.origin, at), Vector3.Distance(_startPos, at));

    /// <summary>Who runs is hit all the same. Who ducks, jumps behind something or vanishes is not.</summary>
    void Lead()
    {
        if (prey == null || prey.position == preyPlace) return;
        Vector3 step = prey.position - preyPlace;
        preyPlace = prey.position;
        if (step.magnitude > LongestStep)
        {
            prey = null;
            return;
        }
        Vector3 at = aim + step;
        AimAt(new Ray(sight.origin, at - sight.origin), at);
        transform.LookAt(at);
        _totalVelocity = (at - transform.position).normalized * _totalVelocity.magnitude;
    }

    /// <summary>It stands between hand and aim, but does not cover the aim in the picture.</summary>
    bool IsBeside(RayHit hit) =>
        Vector3.Distance(_startPos, hit.point) < aimLength - 0.01f && !Physics.RaycastAll(sight, sightLength + 0.01f).Any(seen => seen.collider == hit.collider);

    public void Fire(Vector3 dir, int aimLv, Action doneCall)
    {
        mHitLock = false;
        _doneCall = doneCall;
        KnifeHits.PlayThrowSound();
        _aimLv = aimLv;
        _totalVelocity = dir * _speedRatio * BattleConst.BulletSpeedRatio * 0.1f;
        _startPos = _lastPos = transform.position;
        _fireRay = new Ray(_startPos, dir);
    }

    public override void Update()
    {
        if (mHitLock) return;
        Lead();
        transform.position += _totalVelocity;
        foreach (RayHit hit in KnifeHits.Sorted(Physics.RaycastAll(new Ray(_lastPos, _totalVelocity), _totalVelocity.magnitude), _startPos))
        {
            if (IsBeside(hit) || OnHitEvent(hit)) continue;
            mHitLock = true;
            // Who stays on his feet shakes it off: it would hang beside him when he jumps.
            if ((BattleLayer)hit.gameObject.layer == BattleLayer.BattleRole && hit.transform.parent.GetComponent<BattleRoleBehaviour>().Exists(out BattleRoleBehaviour man) && !man.isDead)
            {
                gameObject.SetActive(false);
                break;
            }
            // Or it would hang in the air behind what it hit, and stay there when that is gone.
            transform.position = hit.point;
            if ((BattleLayer)hit.gameObject.layer is BattleLayer.BattleRole or BattleLayer.BattleBarrel) transform.SetParent(hit.transform);
            break;
        }
        _lastPos = transform.position;
    }

    /// <returns>Whether the knife goes on.</returns>
    public bool OnHitEvent(RayHit hit)
    {
        GameObject met = hit.gameObject;
        if (!hitTargetDic.Add(met)) return true;
        switch ((BattleLayer)met.layer)
        {
            case BattleLayer.BattleRole:
                VibratetUtil.Vibratet();
                GameObject man = met.transform.parent.gameObject;
                if (!hitTargetDic.Add(man)) return false;
                if (man.GetComponent<BattleRoleBehaviour>().Exists(out BattleRoleBehaviour role)) role.OnHitEvent(met.name == "Head", (int)KnifeHits.DrawDamage());
                return Stick(hit.point);
            case BattleLayer.BattleBackground or BattleLayer.BattleGround:
                return Stick(hit.point);
            case BattleLayer.BattleBarrel:
                return HitThing(met, hit.point);
            default:
                return false;
        }
    }

    bool Stick(Vector3 at)
    {
        PlayHitEffect(at, KnifeHits.Effect, 1, true);
        LoseEffect();
        return false;
    }

    bool HitThing(GameObject met, Vector3 at)
    {
        if (KnifeHits.IsGrass(met))
        {
            KnifeHits.Rustle(met);
            return true;
        }
        if (!met.GetComponent<BrokenBehaviour>().Exists(out BrokenBehaviour thing) || thing.isBroken) return true;
        if (thing.hitEffectName.Length > 0) PlayHitEffect(at, thing.hitEffectName, 2, true);
        if (thing.OnTriggerBreak(at, _aimLv)) LoseEffect();
        return false;
    }

    public void PlayHitEffect(Vector3 pos, string effectName, float time, bool bAtkEffect)
    {
        KnifeHits.ShowEffect(transform.parent, pos, effectName, time);
        if (bAtkEffect && _atkEffect.Length > 0) KnifeHits.ShowEffect(transform.parent, pos, _atkEffect, 1);
    }

    public void PlayShootEffect() => KnifeHits.ShowShootEffect(transform);

    /// <summary>The throw is over.</summary>
    public void LoseEffect() => _doneCall?.Invoke();
}
