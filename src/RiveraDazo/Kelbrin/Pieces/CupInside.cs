namespace RiveraDazo.Kelbrin;

/// <summary>What shows through a cup's glass lies behind the coins. Moved there along the sight, it fills the glass from wherever the camera looks.</summary>
public class CupInside : Component
{
    /// <summary>From the glass to it.</summary>
    const float Depth = 2.6f;

    Vector3 glass;
    Transform eye;

    public override void Start() => (glass, eye) = (transform.localPosition, Managers.cameras.mainCam.transform);

    public override void LateUpdate()
    {
        // At the game's end the camera may go first.
        if (eye == null) return;
        Vector3 place = transform.parent.TransformPoint(glass);
        float share = 1 + Depth / (place.z - eye.position.z);
        transform.position = eye.position + (place - eye.position) * share;
        transform.localScale = new Vector3(share, share, 1);
    }
}
