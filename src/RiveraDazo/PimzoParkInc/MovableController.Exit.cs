/*
 * Takes over a car that touches a road while it drives freely, and brings it out of the yard.
 * Leave runs the stages in order: wait for a gap, drive to the yard's edge, turn onto the road,
 * then follow it to the finish position or out of the camera's view. IsFinishing holds all this
 * time: FixedUpdate then only raises speed, and the steps here read that speed to move the car
 * themselves.
 */
using System.Collections;

namespace PimzoParkInc;

/// <summary>Out of the yard and away. All roads lead clockwise.</summary>
public partial class MovableController
{
    const float CurveRadius = 2.5f, BackwardsMargin = 1.5f, Braking = 400, Arrived = 0.001f;
    const float NudgeWay = 0.3f, NudgeSeconds = 0.15f, Patience = 0.5f;

    public override void OnTriggerEnter(Collider other)
    {
        if (other.tag != "Road" || !isMoving || IsFinishing || isCollisionMovement) return;
        IsFinishing = true;
        Road = other.transform;
        finishSnap.finishPosition = LevelController.Environment.GetFinishPosition(Road);
        GameAudioController.PlayDriveAway();
        StartTask(Leave());
        LevelController.MovableLeaves();
    }

    void Enter(FinishStage stage) => (finishSnap.stage, finishSnap.position, finishSnap.euler) = (stage, Position, Euler);

    IEnumerator Leave()
    {
        Enter(FinishStage.WAITING);
        while (LevelObjectsSpawner.IsOtherFinishingMovableClose(this))
        {
            // While this is set, other cars leave this one out of their own check, so two cars
            // cannot wait for each other.
            IsWaitingForOtherCarToPass = true;
            Nudge();
            GameAudioController.PlayShortHorn();
            yield return Wait.Seconds(Patience);
        }
        IsWaitingForOtherCarToPass = false;

        Enter(FinishStage.MOVING_IN_PARKING);
        exhaustParticle.Play();
        yield return DriveTo(Edge());

        Enter(FinishStage.ROTATING);
        if (isMovingBackwards) yield return TurnBackwards();
        else yield return Arc(Position + transform.right * CurveRadius, 90, CurveRadius * MathF.PI / 2 / speed, Share);

        Enter(FinishStage.FINISHING);
        while (!IsAt(finishSnap.finishPosition))
        {
            if (!IsSeen())
            {
                GameAudioController.PlayFinish();
                break;
            }
            Drive(finishSnap.finishPosition);
            yield return null;
        }
        exhaustParticle.Stop();
        IsFinishing = false;
        // Last, because it stops this task.
        LevelController.MovableFinished(this);
    }

    static float Share(float time, float length) => time / length;

    /// <summary>
    /// Moves only the inner part, so the car's own position, by which gaps are measured, stays put.
    /// Out and back takes 0.15 + 0.15 = 0.3 seconds, less than the 0.5 before the next nudge.
    /// </summary>
    void Nudge()
    {
        Vector3 way = new Vector3(0, 0, isMovingBackwards ? -NudgeWay : NudgeWay);
        Tweens.Sequence().Append(collidablePart.TweenLocalPosition(way, NudgeSeconds).Ease(Ease.QuadOut))
            .Append(collidablePart.TweenLocalPosition(Vector3.zero, NudgeSeconds).Ease(Ease.SineInOut)).TiedTo(collidablePart);
    }

    /// <summary>Where it turns: with its middle on the yard's edge, and further out when it comes backwards.</summary>
    Vector3 Edge()
    {
        DuoInt size = LevelController.CurrentLevel.size;
        float margin = isMovingBackwards ? BackwardsMargin : 0;
        Vector3 d = movementDirection;
        // In a yard of 6 by 8, a car going towards +z turns at z = 8, or at 9.5 when backwards;
        // towards -z, at 0 or -1.5.
        if (d.z != 0) return new Vector3(Position.x, 0, d.z > 0 ? size.secondValue + margin : -margin);
        return new Vector3(d.x > 0 ? size.firstValue + margin : -margin, 0, Position.z);
    }

    bool IsAt(Vector3 target) => Vector3.Distance(Position, target) <= Arrived;
    void Drive(Vector3 target) => transform.position = Vector3.MoveTowards(Position, target, speed * Clock.deltaTime);

    IEnumerator DriveTo(Vector3 target)
    {
        while (!IsAt(target))
        {
            Drive(target);
            yield return null;
        }
        transform.position = target;
    }

    /// <summary>Back round one arc while it brakes, then forwards round another.</summary>
    IEnumerator TurnBackwards()
    {
        // The way is what braking from start to zero covers, and the radius makes an eighth of a
        // circle just that long: speed 20 gives 0.05 seconds, 0.5 metres and a radius of about
        // 0.64. Both shares run from 0 to 1, the second from standstill.
        float start = speed, seconds = start / Braking, way = seconds * seconds * Braking / 2, radius = 4 * way / MathF.PI;
        const float half = Braking / 2;
        yield return Arc(Position + transform.right * radius, -45, seconds, (t, _) => (start * t - half * t * t) / way);
        yield return Arc(Position - transform.right * radius, -45, seconds, (t, _) => half * t * t / way);
    }

    /// <summary>Turns around a point by so many degrees.</summary>
    /// <param name="share">How much of that, by the time and the whole time.</param>
    IEnumerator Arc(Vector3 center, float degrees, float seconds, Func<float, float, float> share)
    {
        Vector3 from = Position - center;
        float yaw = Euler.y;
        void Turn(float angle) => transform.SetPose(center + Rotation.Euler(0, angle, 0) * from, Rotation.Euler(0, yaw + angle, 0));
        for (float time = Clock.deltaTime; time < seconds; time += Clock.deltaTime)
        {
            Turn(degrees * share(time, seconds));
            yield return null;
        }
        // The loop ends short of the full angle. Each turn starts from the first offset and yaw,
        // so this one lands exactly, whatever the frame rate.
        Turn(degrees);
    }

    /// <summary>Asked of the camera itself, because frames that nobody draws count too.</summary>
    bool IsSeen()
    {
        Bounds body = movableRenderer.bounds;
        // Out of view means wholly behind one plane: a middle at -1 with a reach of 1.5 along the
        // normal gives 0.5, still seen.
        return CameraController.MainCamera.GetFrustumPlanes().All(plane =>
            plane.GetDistanceToPoint(body.center) + MathF.Abs(plane.normal.x) * body.extents.x + MathF.Abs(plane.normal.y) * body.extents.y + MathF.Abs(plane.normal.z) * body.extents.z >= 0);
    }
}
