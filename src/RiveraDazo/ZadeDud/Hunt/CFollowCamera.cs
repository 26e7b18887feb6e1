/*
 * Eases its object towards the target's x and y each frame, keeping its own z; without a target it
 * stays where it is.
 */
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>Moves its object after a target.</summary>
public class CFollowCamera : VorqMono
{
    const float Quickness = 5;

    public Transform target;

    public override void Update()
    {
        if (target == null) return;
        Vector3 place = transform.position;
        transform.position = Vector3.Slerp(place, new Vector3(target.position.x, target.position.y, place.z), Quickness * Clock.deltaTime);
    }
}
