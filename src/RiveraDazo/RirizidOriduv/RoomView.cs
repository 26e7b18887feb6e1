namespace RirizidOriduv;

/// <summary>Where the building ends the picture stays behind the player, and shows rooms in place of the lawn.</summary>
public class RoomView : Component
{
    /// <summary>The farthest that the eye goes from the building's middle, and how near it comes to the back wall, in metres.</summary>
    public float reach = 4.5f, back = 15;

    /// <summary>Metres a second in which the picture follows him out.</summary>
    const float Speed = 14;

    PlayerCtrl player;
    Transform exit;
    float behind;

    public override void LateUpdate()
    {
        Vector3 eye = transform.parent.position;
        transform.position = new Vector3(Math.Clamp(eye.x, -reach, reach), eye.y, eye.z - Behind());
    }

    float Behind()
    {
        if (exit == null)
        {
            // They come after this.
            Transform root = RirizidOriduvEnter.Instance.root;
            (player, exit) = (root.GetComponentInChildren<PlayerCtrl>(), root.Find("End_01"));
            if (exit == null || player == null) return 0;
        }
        if (player.isGameOverAning) return behind = Maths.MoveTowards(behind, 0, Speed * Clock.deltaTime);
        return behind = Math.Max(0, player.transform.position.z - exit.position.z + back);
    }
}
