namespace RiveraDazo.UlvikVadoDira;

/// <summary>Keeps a picture level however its part of the worm turns. Features of a face lean to where it looks.</summary>
public class Upright : Component
{
    const float Speed = 14;

    /// <summary>Metres.</summary>
    public float lean;

    /// <summary>Its right side is the front.</summary>
    public Transform rotator;

    public override void LateUpdate()
    {
        transform.rotation = Rotation.identity;
        if (lean > 0) transform.localPosition = Vector3.Lerp(transform.localPosition, rotator.right * lean, Clock.deltaTime * Speed);
    }
}
