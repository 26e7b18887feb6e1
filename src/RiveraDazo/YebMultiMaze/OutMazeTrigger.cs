namespace YebMultiMaze;

/// <summary>Balls that leave the maze no longer turn with it.</summary>
public class OutMazeTrigger : Component
{
    public override void OnTriggerExit(Collider other)
    {
        // Balls that go back to the pool leave too, and stay there.
        if (BallTrigger.Is(other) && other.gameObject.activeInHierarchy) other.transform.SetParent(MazeRotateCtrl.Instance.transform.parent);
    }
}
