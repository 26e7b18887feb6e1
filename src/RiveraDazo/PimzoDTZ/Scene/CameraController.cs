using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>Lets the player drag a wide field sideways.</summary>
public class CameraController : Component
{
    /// <summary>What the camera may show, in metres.</summary>
    public float limitLeft = -6, limitRight = 1000;
    public float moveSpeed = 2, distanceScale = 1;

    /// <summary>Where pointer and camera were when the drag began.</summary>
    [NotStored] public float beginX, beginCamreaPosX;
    [NotStored] public bool isDragging, allowWorking;
    [NotStored] public Vector3 target = new(-1, 0, 0);

    public float CameraHalfWidth => Camera.main.orthographicSize * Screen.width / Screen.height;

    public override void Start() => StartTask(Begin());

    IEnumerator Begin()
    {
        yield return null;
        beginCamreaPosX = transform.position.x;
        Head(beginCamreaPosX);
        allowWorking = true;
    }

    void Head(float x)
    {
        float half = CameraHalfWidth;
        target = new Vector3(MathF.Max(limitLeft + half, MathF.Min(x, limitRight - half)), transform.position.y, transform.position.z);
    }

    public override void Update()
    {
        if (!allowWorking) return;
        // Kept: a share for each frame, as long as it may be.
        transform.position += (target - transform.position) * Maths.Clamp01(moveSpeed * Clock.fixedDeltaTime);
        if (!GameManager.isPlaying) return;
        if (!isDragging)
        {
            isDragging = Input.GetMouseButtonDown(0);
            if (isDragging) (beginX, beginCamreaPosX) = (Input.mousePosition.x, transform.position.x);
        }
        else if (Input.GetMouseButtonUp(0)) isDragging = false;
        else Head(beginCamreaPosX + distanceScale * (beginX - Input.mousePosition.x) * 0.01f);
    }
}
