namespace RunAndShootEnter;

/// <summary>Shoots up from the ground when the hero is near.</summary>
public class CubeRaised : Component
{
    public GameObject Cube;
    public bool isMove;
    public float DetectDistance = 50, moveSpeed = 5;

    public override void Update()
    {
        Vector3 at = transform.position;
        if (!isMove) isMove = at.z - PlayerController.Instance.mTrans.position.z <= DetectDistance;
        // Kept: at once, not by its speed.
        if (isMove) transform.position = new Vector3(at.x, 2, at.z);
    }
}
