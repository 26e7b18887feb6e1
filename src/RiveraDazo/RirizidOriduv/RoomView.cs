namespace RirizidOriduv;

/// <summary>Where the building ends the picture stays behind the player, and shows rooms in place of the lawn.</summary>
public class RoomView : Component
{
    /// <summary>The farthest that the eye goes from the building's middle, in metres.</summary>
    public float reach = 4.5f;

    public override void LateUpdate()
    {
        float x = transform.parent.position.x;
        transform.localPosition = new Vector3(Math.Clamp(x, -reach, reach) - x, 0, 0);
    }
}
