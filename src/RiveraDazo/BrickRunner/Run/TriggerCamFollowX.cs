namespace BrickRunnerEnter;

/// <summary>A zone in which the camera follows the runner aside.</summary>
public class TriggerCamFollowX : Component
{
    public override void OnTriggerEnter(Collider other) => Open(other, true);
    public override void OnTriggerExit(Collider other) => Open(other, false);

    static void Open(Collider other, bool isOpen)
    {
        if (other.tag == "Player") CameraFollowX.instance.isOpen = isOpen;
    }
}
