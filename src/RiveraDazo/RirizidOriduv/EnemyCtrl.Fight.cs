/*
 * Deals and takes blows, and puts a guard back for a new battle. EnemyCtrl.Update calls atk while
 * he shoots; BeAtk lowers mHp and ends in Die when it drops below zero. Subclasses reuse Aim,
 * Flash, Die and Reel in their own atk and BeAtk. ReSet undoes Die with the values that Start
 * kept.
 */
namespace RirizidOriduv;

public partial class EnemyCtrl
{
    /// <summary>Turns to the target and raises the gun.</summary>
    protected void Aim()
    {
        transform.LookAt(mAtkObj.transform);
        // LookAt also tilts him when the target is higher or lower; only the turn about the
        // upright axis stays.
        transform.eulerAngles = new Vector3(0, transform.eulerAngles.y, 0);
        mAtor.Play("Shoot", 0, 0);
        AudioManager.Instance.audioPlay().AS_HitBullet.Play();
    }

    protected void Flash()
    {
        if (fx_GunEffect == null) fx_GunEffect = mAk47.transform.Find("GunEffect").GetComponent<ParticleSystem>();
        fx_GunEffect.Play();
    }

    /// <summary>A shot hits at once.</summary>
    public virtual void atk()
    {
        Aim();
        Transform beam = mAk47.transform.Find("Laser");
        Vector3 scale = beam.localScale;
        // The length grows with the distance: 5 away gives 4 * 5 - 0.5 = 19.5.
        beam.localScale = new Vector3(scale.x, 4 * Vector3.Distance(transform.position, mAtkObj.transform.position) - 0.5f, scale.z);
        mAk47.GetComponent<Animator>().Play("Ak47Fire", 0, 0);
        mAtkObj.GetComponent<PlayerCtrl>().BeAtk(mAtk, transform.position);
        Flash();
    }

    /// <param name="from">Where the blow comes from.</param>
    public virtual void BeAtk(float atk, Vector3 from)
    {
        if (isDead) return;
        mHp -= atk;
        if (mHp < 0) Die(from, 25, 10);
    }

    protected void Die(Vector3 from, float away, float up)
    {
        deadIsBeFind = isRotating = false;
        isDead = true;
        // A pending setSteteToAtk would still change his state after death.
        CancelCalls();
        Mark(false, false);
        mAgent.enabled = false;
        ragdoll.Fall((transform.position - from).normalized * away + Vector3.up * up);
        mCneOfSight.gameObject.SetActive(false);
        EventManager.Instance.Broadcast(EventDefine.FlyDollar, transform.position, coinCount);
    }

    /// <summary>Thrown back, he needs a moment.</summary>
    protected void Reel(Vector3 from, float speed)
    {
        isRotating = false;
        Vector3 way = transform.position - from;
        // Height is dropped and the rest normalized, so the push is level and equally strong near
        // or far.
        mRigidbody.AddForce(new Vector3(way.x, 0, way.z).normalized * speed, ForceMode.VelocityChange);
        mAtor.Play("Dodging Back");
        setmStete(EnemyState.BeAtk);
    }

    public void ReSet()
    {
        CancelCalls();
        (transform.position, transform.rotation) = (ReSet_Pos, ReSet_Rotate);
        ragdoll.Stand();
        (mAk47.transform.localPosition, mAk47.transform.localRotation) = (ReSet_mAk47Pos, ReSet_mAk47Rotate);
        if (mShield != null) (mShield.transform.localPosition, mShield.transform.localRotation) = (ReSet_mShieldPos, ReSet_mShieldRotate);
        mHp = ReSet_Hp;
        setmStete(EnemyState.Patrol);
        isDead = deadIsBeFind = isRotating = false;
        mCneOfSight.gameObject.SetActive(true);
        // Die switched it off; it comes back after he has been moved, so it starts from the
        // restored place.
        mAgent.enabled = true;
        mAgent.isStopped = false;
    }
}
