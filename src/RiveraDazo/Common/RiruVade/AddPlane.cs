namespace vusk.RiruVade;

/// <summary>A tile of ground that follows the player in steps of its own size, so that the ground never ends.</summary>
public class AddPlane : Component
{
    const float width = 10;

    public Transform player;
    Vector3 initPos;

    public override void Start() => initPos = transform.position;
    public override void Update() => transform.position = new Vector3(Near(initPos.x, player.position.x), initPos.y, Near(initPos.z, player.position.z));

    static float Near(float from, float to) => from + 2 * width * System.MathF.Round((to - from) / (2 * width));
}
