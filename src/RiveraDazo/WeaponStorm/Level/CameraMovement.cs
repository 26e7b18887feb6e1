namespace WeaponStormEnter;

/// <summary>For cameras of other scenes: glides after somebody.</summary>
public class CameraMovement : Component
{
    /// <summary>Without one it follows the player.</summary>
    public Transform player;

    /// <summary>The share of the way that it makes in a second.</summary>
    public float smooth = 1.5f;

    Vector3 relCameraPos;

    public override void Awake()
    {
        if (player == null) player = GameObject.FindWithTag("Player").transform;
        relCameraPos = transform.position - player.position;
    }

    public override void FixedUpdate() => transform.position = Vector3.Lerp(transform.position, player.position + relCameraPos, smooth * Clock.deltaTime);
}
