/*
 * Arms the player's boxer, lets him shoot and gives him his bonus. A weapon found on the ground or
 * drawn as a bonus goes through SetWeapon, which copies the template in weaponGO and listens for
 * its contacts and its breaking. With a gun or crossbow TryPunch goes to RangeATK, which raises
 * the weapon at its pace and leaves turning, shooting and lowering to CoDelayDown. OnBreakAction
 * takes it all back and gives him his glove again.
 */
using System.Collections;

namespace DrawPunchEnter;

// What he holds, and what helps him before a fight.
public partial class PlayerItemView
{
    /// <summary>Seconds from raising a weapon to its shot, and from there until it is lowered.</summary>
    const float waitTime = 0.35f, waitDown = 0.5f;

    /// <summary>Shots take so many times as long as punches.</summary>
    const float ShotPace = 2.5f;

    const float BigGlove = 2, GetWeaponSize = 1;

    public EnemyWeaponType weaponType;

    protected WeaponProxy weaponProxy;
    protected ColliderProxy colliderProxy;

    readonly List<EnemyWeaponType> weaponTypesList = new();

    /// <summary>Left and right glove.</summary>
    readonly List<GameObject> boxsList = new();

    BonusType curBonusType;

    /// <summary>He wears big gloves.</summary>
    bool isBonusBox;

    float BoxSize = 1, RightSize = 1;
    GameObject weaponGO;
    Material matChar, matStrong;
    SkinnedMeshRenderer SR;
    RunningTask CoDown;

    public void SetBoxSize(float m)
    {
        foreach (GameObject box in boxsList) Util.SetScale(box.transform, m);
        BoxSize = m;
    }

    /// <summary>
    /// Needs both gloves in the list, left first, as AddListen puts them. BoxSize stays as it was,
    /// so the animated copy keeps the size that SetBoxSize gave.
    /// </summary>
    public void SetBoxSizeRight(float m)
    {
        if (boxsList.Count != 2) Log.Error("Box List Count is Error!");
        else Util.SetScale(boxsList[1].transform, RightSize = m);
    }

    /// <summary>
    /// A cannon does not count: with it TryPunch goes on to ATK, as with bare fists.
    /// </summary>
    public bool IsRangeATK() => weaponType is EnemyWeaponType.Gun or EnemyWeaponType.CrossBow;

    public BulletType GetBulletType() => weaponType switch
    {
        EnemyWeaponType.Gun => BulletType.Gun, EnemyWeaponType.CrossBow => BulletType.Arrow, EnemyWeaponType.Cannon => BulletType.Cannon, _ => BulletType.None,
    };

    public void RangeATK()
    {
        // At 0.5 seconds a punch this makes a shot every 1.25 seconds, longer than the 0.85 that
        // CoDelayDown takes. ATK counts on the same atkTime.
        if ((atkTime += Clock.deltaTime) < ShotPace * totalAtkTime) return;
        atkTime = 0;
        if (!IsRangeATK()) return;
        PutWeaponNotDown();
        StopShot();
        CoDown = CoDelegator.Coroutine(CoDelayDown());
    }

    IEnumerator CoDelayDown()
    {
        if (TargetTR != null) controller.Rotate((TargetTR.position - BodyTR.position).normalized);
        yield return Wait.Seconds(waitTime);
        CreateBullet();
        yield return Wait.Seconds(waitDown);
        PutWeaponDown();
        CoDown = null;
    }

    /// <summary>
    /// Leaves the arm raised if it was; the caller lowers it where that matters.
    /// </summary>
    protected void StopShot()
    {
        CoDown?.Stop();
        CoDown = null;
    }

    protected virtual void PutWeaponNotDown() => controller.PunchNotDown(PunchType.Right, false);
    protected virtual void PutWeaponDown() => controller.PunchDown(PunchType.Right);

    protected virtual void CreateBullet()
    {
        if (colliderProxy == null) return;
        // Each muzzle sends its own shot, along the line from his hips through that muzzle.
        foreach (Transform muzzle in colliderProxy.GetCurWeaponTR())
            Send.SendMsg(SendType.TryCreatePlayerBullet, GetBulletType(), (muzzle.position - BodyTR.position).normalized, muzzle, this);
    }

    /// <summary>A weapon lies on the ground. Whoever holds one already drops that instead.</summary>
    void OnTriggerWeaponEnter(GameObject item)
    {
        if (colliderProxy != null)
        {
            // The weapon on the ground is left there, still active.
            colliderProxy.Break();
            return;
        }
        SetWeapon(item.GetComponent<ColliderSize>().EnemyWeaponType);
        item.SetActive(false);
    }

    public virtual void SetWeapon(EnemyWeaponType type)
    {
        SetBoxSizeRight(GetWeaponSize);
        GameObject weapon = Copy(weaponGO, weaponGO.transform.parent);
        weapon.SetActive(true);
        colliderProxy = weapon.GetComponent<ColliderProxy>();
        weaponType = type;
        // Comes after weaponType is set, since IsRangeATK reads it.
        controller.Steady(IsRangeATK());
        colliderProxy.BreackAction += OnBreakAction;
        colliderProxy.ColliderStay += OnColliderStayEvent;
        colliderProxy.SetWeapon(type);
    }

    void OnBreakAction()
    {
        // The stopped task can no longer lower the arm, hence PutWeaponDown at the end.
        StopShot();
        colliderProxy = null;
        weaponType = EnemyWeaponType.None;
        controller.Steady(false);
        SetBoxSizeRight(isBonusBox ? BigGlove : 1);
        PutWeaponDown();
    }

    /// <summary>
    /// Call it after SetData, which puts glove size, isBonusBox and material back to plain.
    /// </summary>
    public void SetBonusEffect(BonusType type)
    {
        curBonusType = type;
        switch (type)
        {
            case BonusType.Invulnerability:
                // This is just the look: BeAtk itself checks curBonusType and ignores the hit. A
                // fall from the ring still kills him.
                skillProxy.EffectStrong.SetActive(true);
                SetMat();
                break;
            case BonusType.RandomWeapon:
                SetWeapon(weaponTypesList[Chance.Range(0, weaponTypesList.Count)]);
                break;
            case BonusType.IncreasingGloves:
                isBonusBox = true;
                Damage = BigGloveDamage;
                SetBoxSize(BigGlove);
                break;
        }
    }

    public void SetMat() => SR.sharedMaterial = matStrong;
}
