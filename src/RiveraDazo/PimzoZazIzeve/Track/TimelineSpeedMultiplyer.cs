namespace ZAZIzeves.Scripts;

/// <summary>Lets a timeline run faster or slower. (The name is fixed.)</summary>
public class TimelineSpeedMultiplyer : Component
{
    public TimelineDirector playableDirector;
    public double speedMultiplyer = 1;

    public override void Start() => playableDirector.speed = speedMultiplyer;
}
