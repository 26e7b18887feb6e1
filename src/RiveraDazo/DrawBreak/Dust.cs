namespace DrawBreak;

/// <summary>Behind a wheel that drives on the ground.</summary>
public class Dust : Component
{
    const float LeastSpeed = 3;

    public ParticleSystem cloud;
    public WheelCtrl wheel;

    public override void Update() => cloud.emits = wheel.isGround && wheel.rig.velocity.z > LeastSpeed;
}
