/*
 * Moves the camera held by CameraMgr after APRRoot. Update gathers the mouse movement into two
 * angles, and FixedUpdate turns them into a place around the boxer and goes part of the way there.
 * With rotateCamera off it keeps the offset taken in Start instead. CameraMgr must have its camera
 * before Start runs.
 */
namespace DrawPunchEnter;

/// <summary>Circles around a boxer, led by the mouse, for templates that are to be looked at from all sides.</summary>
public class CameraController : Component
{
    public Transform APRRoot;
    public float distance = 10, smoothness = 0.15f;
    public bool rotateCamera = true;
    public float rotateSpeed = 5;

    /// <summary>How far it looks up and down, in degrees.</summary>
    public float minAngle = -45, maxAngle = -10;

    Camera cam;
    float currentX, currentY;
    Rotation rotation;
    Vector3 dir, offset;

    public override void Start()
    {
        Application.cursorLock = CursorLock.Locked;
        cam = CameraMgr.Instance.camera;
        offset = cam.transform.position;
    }

    public override void Update()
    {
        currentX += Input.GetAxis("Mouse X") * rotateSpeed;
        currentY = Math.Clamp(currentY + Input.GetAxis("Mouse Y") * rotateSpeed, minAngle, maxAngle);
    }

    public override void FixedUpdate()
    {
        Transform eye = cam.transform;
        if (rotateCamera)
        {
            dir = new Vector3(0, 0, -distance);
            // With the default limits currentY lies between -45 and -10, so the tilt runs from 10
            // to 45 degrees.
            rotation = Rotation.Euler(-currentY, currentX, 0);
            // By default each step covers 0.15 of the gap left: 10, then 8.5, then about 7.2.
            eye.position = Vector3.Lerp(eye.position, APRRoot.position + rotation * dir, smoothness);
            eye.LookAt(APRRoot.position);
            return;
        }
        eye.position = Vector3.Lerp(eye.position, APRRoot.position + offset, smoothness);
        eye.rotation = Rotation.Slerp(eye.rotation, Rotation.LookRotation(APRRoot.position - eye.position), smoothness);
    }
}
