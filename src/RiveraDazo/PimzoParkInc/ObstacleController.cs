/*
 * Places an obstacle on the grid and plays its answer when a car runs into it: an animation, a
 * particle effect and a sway, each only if its part is set. An obstacle with isMoving also runs an
 * endless task that shifts movablePart step by step and switches blockingCollider on and off. Init
 * must run each time the obstacle is taken from its pool, because it clears what the last use left
 * running.
 */
using System.Collections;

namespace PimzoParkInc;

/// <summary>What stands in the way. Some move, and let cars pass for a while.</summary>
public class ObstacleController : Component
{
    const float AskSeconds = 0.1f;

    /// <summary>By the way of the push, as the obstacle sees it: forwards, to its right, backwards, to its left.</summary>
    static readonly string[] triggers = ["Collided 180 Degrees Trigger", "Collided 90 Degrees Trigger", "Collided Trigger", "Collided 270 Degrees Trigger"];

    /// <summary>Sways. At rest it is turned by 90 degrees.</summary>
    public Transform collidablePart;
    public Animator collisionAnimation;
    public ParticleSystem collisionParticle;

    /// <summary>Whether the effect looks along the push.</summary>
    public bool turnsParticle = true;

    public bool isMoving;
    public Transform movablePart;
    public BoxCollider blockingCollider;
    public MovementData[] movementData = [];

    Vector3 offset;

    public bool IsTilting { get; private set; }
    public ObstacleData Data { get; private set; }

    public void Init(ObstacleData data)
    {
        Data = data;
        DuoInt size = data.obstacle.size;
        offset = Grid.Offset(size, data.angle);
        transform.SetPose(Grid.Place(size, data.position, data.angle, LevelController.CurrentLevel.size), Rotation.Euler(0, data.angle, 0));
        // Comes before Move is started, because it stops every task of this obstacle.
        Disable();
        if (isMoving) StartTask(Move());
    }

    public void Disable()
    {
        StopTasks();
        IsTilting = false;
        if (collidablePart == null) return;
        Tweens.Stop(collidablePart);
        collidablePart.localRotation = Rotation.Euler(0, 90, 0);
    }

    public void Collide(Vector3 direction)
    {
        int push = Grid.Quarter(MathF.Atan2(direction.x, direction.z) * 180 / MathF.PI);
        // Turns the push from the yard's view into the obstacle's own: a push towards +x is
        // quarter 1, and on an obstacle turned by 90 degrees it gives index 0, forwards. Adding 4
        // keeps the index from going negative, as in 0 - 3 + 4 = 1.
        if (collisionAnimation != null) collisionAnimation.SetTrigger(triggers[(push - Grid.Quarter(transform.eulerAngles.y) + 4) % 4]);
        if (collisionParticle != null)
        {
            if (turnsParticle) collisionParticle.transform.eulerAngles = new Vector3(0, push * 90, 0);
            collisionParticle.Play();
        }
        if (collidablePart != null) StartTask(Tilt(direction));
    }

    IEnumerator Tilt(Vector3 direction)
    {
        // A car's Hit skips an obstacle while this is set; a second sway would take a leaning pose
        // for the rest pose.
        IsTilting = true;
        yield return Sway.Run(collidablePart, Grid.Lean(direction, transform.eulerAngles.y));
        IsTilting = false;
    }

    IEnumerator Move()
    {
        while (true)
            foreach (MovementData step in movementData)
            {
                while (step.isInteractable && !blockingCollider.enabled && IsCarInside()) yield return Wait.Seconds(AskSeconds);
                // Disable ends the task but not this tween, so one from before a new Init could
                // still be pulling at the part.
                Tweens.Stop(movablePart);
                movablePart.TweenLocalPosition(step.position, step.duration).Ease(step.easeFunction);
                // Blocks from the start of the step, not its end, which is why the loop above
                // first waits for cars to clear the space.
                blockingCollider.enabled = step.isInteractable;
                yield return Wait.Seconds(step.duration);
            }
    }

    bool IsCarInside()
    {
        Transform at = blockingCollider.transform;
        return Physics.Touches(Probe.Box(at.TransformPoint(blockingCollider.center), blockingCollider.size / 2, transform.rotation), 1 << UITouchHandler.CarLayer);
    }
}
