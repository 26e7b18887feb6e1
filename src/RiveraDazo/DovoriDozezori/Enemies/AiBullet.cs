/*
 * Carries an enemy's shot from the muzzle to its end. AiBulletPool places the copy and then calls
 * Init, in that order, because direction and arc are worked out from the current position. Init
 * chooses by index: straight shots move in OnUpdate, arcs are handed to the Parabola, and a
 * grenade falls by physics or first glides towards the hero. Straight shots end at the hero, at
 * their aim or after allTime frames; a grenade ends with its fuse or through Blast.
 */
using System.Collections;
using DovoriDozezoriEnter.Pellmark.Pool;

namespace DovoriDozezoriEnter;

/// <summary>What enemies shoot and throw: 0, 1 and 4 fly straight, 2 and 5 in an arc, 3 is a grenade.</summary>
public class AiBullet : Pooled_BehaviorUnit
{
    const int Missile = 2, Grenade = 3, Bomb = 5;

    public int index;
    [NotStored] public bool moveBool = true;
    public float moveSpeed = 15;

    /// <summary>Frames.</summary>
    public int allTime = 150, timeNum;
    public Vector3 endV3, endPoint;
    public float atk = 10;

    /// <summary>Off in the first half second, so that it does not go off at home. A template without one hurts at once.</summary>
    public Collider box;
    public Parabola parabola;

    /// <summary>A grenade's body, which physics moves, with where its blast reaches.</summary>
    public Transform mesh, range;
    public Body rig;
    public MyEnemyVision myEnemyVision;
    public int explodeTime, explodeTimeGo;

    /// <summary>It flies to the hero and drops there.</summary>
    [NotStored] public bool front;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    public void Init(int index, Vector3 bulletEnd, float atk, float moveSpeed, int explodeTime, bool front)
    {
        // The counters start afresh, and explodeTime stays 0 for all but grenades, which keeps the
        // fuse in OnUpdate from running.
        explodeTimeGo = timeNum = 0;
        (this.index, this.atk, this.moveSpeed, this.explodeTime, this.front) = (index, atk, moveSpeed, 0, front);
        if (box != null)
        {
            box.enabled = false;
            StartTask(ArmSoon());
        }
        PlayerControl hero = PlayerControl.instance;
        // Taken once at launch, so a shot flies to where the hero was and does not follow him.
        endV3 = hero.rayPoint.transform.position;
        endPoint = bulletEnd;
        moveBool = index is 0 or 1 or 4;
        // Equal positions would give a zero direction, from which no rotation can be made.
        if (moveBool && endV3 != transform.position) transform.rotation = Rotation.LookRotation(endV3 - transform.position);
        if (index is Missile or Bomb) parabola.Init(index, bulletEnd);
        // The Parabola removes this landing mark when it explodes.
        if (index == Missile) parabola.mark = EfPool.instance.CreateItem(8, endPoint);
        if (index != Grenade) return;
        this.explodeTime = explodeTime;
        // Physics moves the body away from its root, so it is put back to the root's origin before
        // a throw.
        Rest();
        if (front) endPoint = hero.moveObj.transform.position;
        // A gliding grenade is kinematic and weightless until it arrives. The other must be
        // released before the push, since forces do not move a kinematic body.
        Drop(!front);
        if (!front) rig.AddForce(AiBulletPool.instance.explosionPos, ForceMode.Impulse);
    }

    IEnumerator ArmSoon()
    {
        yield return Wait.Seconds(0.5f);
        box.enabled = true;
    }

    void Rest() => mesh.SetLocalPose(Vector3.zero, Rotation.identity);
    void Drop(bool falls) => (rig.useGravity, rig.isKinematic) = (falls, !falls);

    protected override void OnUpdate()
    {
        if (PlayerControl.instance.stopBool) return;
        if (moveBool) FlyStraight();
        if (index != Grenade) return;
        // With explodeTime 60 it goes off in the 60th update that is not stopped; with 0 it never
        // does.
        if (explodeTime >= 1 && ++explodeTimeGo == explodeTime)
        {
            EfPool.instance.CreateItem(13, mesh.position);
            if (myEnemyVision.testPlayerBool) PlayerControl.instance.ReduceBloodVolume(atk);
            // The hero was already hurt above if the blast saw him, so Blast must not add the
            // effect that carries damage.
            Blast(false);
            return;
        }
        range.position = new Vector3(mesh.position.x, 0.03f, mesh.position.z);
        if (!front) return;
        transform.position = Vector3.MoveTowards(transform.position, endPoint, 3 * Clock.deltaTime);
        // Within 0.2 of the goal the glide ends and gravity takes over, while the fuse keeps
        // counting.
        if (Vector3.Distance(transform.position, endPoint) > 0.2f) return;
        front = false;
        Drop(true);
    }

    void FlyStraight()
    {
        transform.position = Vector3.MoveTowards(transform.position, endV3, moveSpeed * Clock.deltaTime);
        if (++timeNum >= allTime || Vector3.Distance(transform.position, endV3) <= 0.1f) Destroy(gameObject);
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (index is not (0 or 1 or 4) || other.tag != nameof(Obst.Player)) return;
        // Index 0 takes no blood, but it vanishes at the hero like the others.
        if (index != 0 && other.GetComponent<PlayerTrigger>() != null) PlayerControl.instance.ReduceBloodVolume(atk);
        Destroy(gameObject);
    }

    /// <param name="atkBool">It hurts whoever is near; otherwise that was done.</param>
    public void Blast(bool atkBool)
    {
        front = false;
        SoundManager.instance.Play(SoundId.bomb);
        // The effect takes whole damage, so a fraction is cut off: 12.5 becomes 12.
        if (atkBool) EfPool.instance.CreateItem(9, mesh.position, null, (int)atk);
        Rest();
        Destroy(gameObject);
    }
}
