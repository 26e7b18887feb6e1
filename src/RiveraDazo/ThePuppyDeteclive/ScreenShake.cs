/*
 * Jolts its object around the place it had at Start: each CameraShakeEffect sets the strength anew
 * and starts a coroutine that weakens it frame by frame and ends on the old place.
 */
using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>Shakes its object when a heart is lost.</summary>
public class ScreenShake : Component
{
    const float Least = 0.25f, Calming = 1.05f;

    public float shake = 1, setShake;
    Vector3 originalPos;

    public override void Awake() => this.Listen<CameraShakeEffect>(CallShake);

    public override void Start()
    {
        setShake = 0.5f;
        originalPos = transform.position;
    }

    public void CallShake(CameraShakeEffect e)
    {
        shake = setShake;
        StartTask(Shake());
    }

    IEnumerator Shake()
    {
        // Counts frames, not seconds: from 0.5, divided by 1.05 each time, it stays at or above
        // 0.25 for 15 frames.
        for (; shake >= Least; shake /= Calming)
        {
            // Sideways the offset lies between -shake and +shake, vertically between -shake and 0,
            // so the object only dips.
            transform.position = originalPos + new Vector3(Chance.Range(0, 2 * shake) - shake, Chance.Range(0, shake) - shake, 0);
            yield return null;
        }
        shake = 0;
        transform.position = originalPos;
    }
}
