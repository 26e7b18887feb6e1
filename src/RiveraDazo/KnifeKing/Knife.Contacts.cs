/*
 * Turns a contact of the knife into a cut, a landing or a bounce, by the thing's type, the
 * touching part and the present turn. Collider chooses; once Stick has set endFlag at the post, it
 * leaves everything to Sink, which ends the level on the ground below. The flags are shared with
 * the rest of the class: Click shuts groundFlag and cutFlag for a moment, and FixedUpdate shapes
 * the jump while addFlag is set and brakes the spin while rotateFlag is.
 */
using vusk.MiniGameBase;

namespace KnifeKing;

public partial class Knife
{
    /// <summary>Decides what a touch does: the blade cuts, sticks or lands, and all else bounces.</summary>
    /// <returns>Whether the thing was cut.</returns>
    public bool Collider(ThingType thingType, ColliderType colliderType, Vector3 contact, Transform thing)
    {
        if (!level.gameFlag) return false;
        if (endFlag) return Sink(thingType, colliderType, contact, thing);
        Rotation turn = transform.rotation;
        if (thingType == ThingType.Cutter && colliderType == ColliderType.Hilt)
        {
            if (KnifeTurn.CutsThrough.Contains(turn))
            {
                CutThing(contact, thing);
                Revert2();
                return true;
            }
            // Only the fall is kept, and the thing is still cut. cutFlag is off for half a second
            // after a tap, so a fresh jump is not stopped. With addFlag left on, ShapeJump would
            // set the spin again.
            if (KnifeTurn.Stops.Contains(turn) && cutFlag)
            {
                rigidbodys.velocity = new Vector3(0, rigidbodys.velocity.y, 0);
                rigidbodys.angularVelocity = Vector3.zero;
                rotateFlag = addFlag = false;
            }
            CutThing(contact, thing);
            return true;
        }
        if (KnifeTurn.Flat.Contains(turn))
        {
            // groundFlag is off for 0.15 seconds after a tap, colliderFlag for a moment after a
            // bounce or cut. Loosen has to come before Bounce, or a frozen body would not move.
            if (!groundFlag || !colliderFlag) return false;
            Loosen();
            Bounce(bounceTorque, thingType == ThingType.End ? -1.2f : -0.5f);
            Revert(0.02f, 11);
        }
        else if (colliderType != ColliderType.Handle) Stick(thingType);
        else if (colliderFlag) BounceHandle(thingType, turn);
        return false;
    }

    /// <summary>On its way down through the post.</summary>
    bool Sink(ThingType thingType, ColliderType colliderType, Vector3 contact, Transform thing)
    {
        if (thingType == ThingType.Ground && colliderType == ColliderType.Hilt)
        {
            Freeze();
            level.GameOver(true);
            Log.Warning("游戏终点*******");
            LandingSound();
            return false;
        }
        if (thingType != ThingType.End) return false;
        rigidbodys.velocity = new Vector3(0, rigidbodys.velocity.y, 0);
        rigidbodys.angularVelocity = Vector3.zero;
        CutThing(contact, thing);
        Revert2();
        return true;
    }

    void CutThing(Vector3 contact, Transform thing)
    {
        thing.gameObject.layer = Layers.Cut;
        if (thing.parent != null && thing.parent.TryGetComponent(out SetPhysical pile)) pile.OpenPhysical(thing);
        // Parts it across x: piece 0 lies towards +x, piece 1 towards -x. The pile is told first,
        // as a cut destroys the thing.
        Cut(thing.GetComponent<MeshTarget>(), contact, Vector3.right);
    }

    /// <summary>The blade has met what it does not cut.</summary>
    void Stick(ThingType thingType)
    {
        if (thingType == ThingType.End)
        {
            // The body is not frozen, so gravity draws it down from here; endFlag also makes Click
            // do nothing.
            rigidbodys.velocity = rigidbodys.angularVelocity = Vector3.zero;
            addFlag = rotateFlag = false;
            endFlag = true;
            Log.Warning(string.Format("碰到结束点******,开始下落{0}*******{1}", transform.rotation.x, transform.rotation.w));
        }
        else if (thingType == ThingType.Ground && groundFlag)
        {
            // Left on, ShapeJump could call Loosen and free the stuck knife. collGroundFlag makes
            // the next tap hold back its spin for 0.05 seconds.
            addFlag = false;
            collGroundFlag = true;
            Freeze();
            LandingSound();
        }
    }

    void BounceHandle(ThingType thingType, Rotation turn)
    {
        switch (thingType)
        {
            case ThingType.End:
                Bounce(bounceTorque, -2);
                Revert(0.05f, 8);
                break;
            case ThingType.Ground:
                Bounce(bounceTorque, -0.25f);
                Revert(0.01f, 8);
                collGroundFlag = true;
                break;
            // In other turns a cutter gets the default: less lift and more push back.
            case ThingType.Cutter when KnifeTurn.High.Contains(turn):
                Bounce(1.2f * bounceTorque, -1);
                Revert(0.05f, 8);
                break;
            default:
                Bounce(bounceTorque, -1.2f);
                Revert(0.1f, 6);
                break;
        }
    }

    /// <param name="forward">In bounce forces; below 0 it goes back.</param>
    void Bounce(float up, float forward)
    {
        // The old speed is wiped, so that a bounce does not depend on the fall before it. A
        // forward of -2 with a bounceForce of 1.1 pushes by -2.2 along z.
        addFlag = false;
        rigidbodys.velocity = Vector3.zero;
        rigidbodys.AddForce(new Vector3(0, up, forward * bounceForce), ForceMode.Impulse);
    }

    void Freeze()
    {
        rigidbodys.velocity = rigidbodys.angularVelocity = Vector3.zero;
        // Loosen acts only while gravity is off, so gravity and freeze have to change together.
        rigidbodys.useGravity = false;
        rigidbodys.freeze = Engine.Freeze.All;
    }

    void LandingSound()
    {
        MusicController.Instance.PlayFX("floor" + currentfloorCount);
        currentfloorCount = GameData.NextSound(currentfloorCount, floorSoundCount);
    }

    /// <summary>After a bounce: deaf for a moment, then it spins again until its edge is down.</summary>
    public void Revert(float delay, float spin)
    {
        ColliderHit();
        // rotateFlag stays off until the new spin is set; then Brake takes 1.5 at a time from it,
        // 8 to 6.5 and on down to minAngular.
        colliderFlag = rotateFlag = false;
        level.DelayFunction(delay, () =>
        {
            rigidbodys.angularVelocity = new Vector3(spin, 0, 0);
            rotateFlag = true;
        });
        level.DelayFunction(0.2f, () => colliderFlag = true);
    }

    /// <summary>After a cut the handle bounces off nothing for a moment.</summary>
    public void Revert2()
    {
        // A knife that is already deaf keeps its wait: a new 0.1 would end the 0.2 seconds of
        // Revert early.
        if (!colliderFlag) return;
        colliderFlag = false;
        level.DelayFunction(0.1f, () => colliderFlag = true);
    }

    /// <summary>Rings, and blinks twice.</summary>
    public void ColliderHit()
    {
        MusicController.Instance.PlayFX("metal");
        // An unfinished blink would pull at the same colour. The new one ends on defaultColor
        // after 4 * 0.1 seconds.
        seq?.Stop();
        Material steel = hitRender.material;
        Tween To(Color color) => Tweens.To(() => steel.color, c => steel.color = c, color, 0.1f);
        seq = Tweens.Sequence().Append(To(Color.white)).Append(To(defaultColor)).Append(To(Color.white)).Append(To(defaultColor));
    }
}
