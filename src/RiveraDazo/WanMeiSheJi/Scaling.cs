/*
 * Pulses an image between scale 1 and 1.3, judged by x; from the first turn on, numspeed is 1 or
 * -1.
 */
namespace WanMeiSheJi;

/// <summary>Grows and shrinks.</summary>
public class Scaling : Component
{
    const float Largest = 1.3f;

    public float numspeed = 1;
    public Rectangle img;

    public override void Update()
    {
        img.localScale += Vector3.one * (numspeed * Clock.deltaTime);
        if (img.localScale.x > Largest) numspeed = -1;
        else if (img.localScale.x < 1) numspeed = 1;
    }
}
