/*
 * Turns touches into movements of the cameras. Update sends a moving finger to LookAround while
 * isLook is set; otherwise Scroll moves sceneCamera, and lifting the finger lets Snap choose a
 * room and GoTo glide there. _sceneIndex changes, and Frame and Show run, when the glide has
 * ended. isSlide can forbid scrolling, as Hit does while its clip runs, and isDragged keeps a mere
 * tap from snapping.
 */
namespace RuduvOdururoEnter;

// A finger scrolls from room to room; while it holds the eye, it looks around in one.
public partial class ScenePack
{
    /// <summary>Degrees that one can look to each side.</summary>
    const float Widest = 50;

    /// <summary>Pixels in a frame that count as scrolling, and those that scroll by one metre.</summary>
    const float Least = 10, Pixels = -70;

    public Camera camera_Scene, camera0, ui_Camera, modelCamera;
    public bool isLook;
    public float xDeg, yDeg, xSpeed = 100, ySpeed = 100;
    public Tween coinSeq;
    bool isDragged;

    public override void Update()
    {
        if (Input.touchCount == 0) return;
        Touch finger = Input.GetTouch(0);
        if (isLook)
        {
            if (Input.touchCount == 1 && finger.phase == TouchPhase.Moved) LookAround();
        }
        else if (!isSlide || btnInfos.Count == 0) return;
        else if (finger.phase == TouchPhase.Moved) Scroll(finger.deltaPosition.y);
        else if (finger.phase is TouchPhase.Ended or TouchPhase.Canceled && isDragged) Snap();
    }

    void Scroll(float d)
    {
        isDragged = true;
        ReleaseLocks();
        foreach (GameObject button in new[] { LookBtn, AdKeyBtn, AdGetBtn, DiaGetBtn, LockAllBtn }) button.SetActive(false);
        for (int room = 0; room < btnInfos.Count; room++) hide(room);
        // A glide still running would pull the camera against the finger.
        coinSeq?.Stop();
        Transform eye = sceneCamera.transform;
        Vector3 at = eye.localPosition;
        // A move of 35 pixels in a frame shifts the eye by 35 / -70 = -0.5; the limits are tested
        // before the step, so one step may pass them.
        if (d > Least && at.y > -3 || d < -Least && at.y < 125) eye.localPosition = at + new Vector3(0, d / Pixels, 0);
    }

    /// <summary>
    /// The choice changes at Storey - 7: from there on room 1 is taken instead of room 0, and the
    /// clamp holds the ends of the list.
    /// </summary>
    void Snap()
    {
        isDragged = false;
        // The middle between two rooms lies four metres above half their distance.
        GoTo(Math.Clamp((int)MathF.Floor((sceneCamera.transform.localPosition.y + 7) / Storey), 0, rooms.Things.Count - 1));
    }

    void GoTo(int room)
    {
        coinSeq = sceneCamera.transform.TweenLocalPositionAxis(1, Storey * room, 0.2f).OnEnd(() =>
        {
            _sceneIndex = room;
            Frame(room);
            Show(room);
        });
    }

    public void TakeLook()
    {
        CloseLookBtn.SetActive(true);
        Look(true);
        (xDeg, yDeg) = (0, 0);
    }

    public void CloseLook()
    {
        CloseLookBtn.SetActive(false);
        Look(false);
    }

    void Look(bool on)
    {
        // TakeLook starts with angles of 0, so the camera must start unturned as well.
        camera_Scene.transform.localRotation = Rotation.identity;
        isLook = camera_Scene.enabled = on;
        foreach (Camera other in new[] { ui_Camera, camera0, modelCamera })
            if (other != null) other.enabled = !on;
    }

    void LookAround()
    {
        xDeg = ClampAngle(xDeg - Input.GetAxis("Mouse X") * xSpeed * 0.02f, -Widest, Widest);
        yDeg = ClampAngle(yDeg + Input.GetAxis("Mouse Y") * ySpeed * 0.02f, -Widest, Widest);
        camera_Scene.transform.localRotation = Rotation.Euler(yDeg, xDeg, 0);
    }

    /// <summary>
    /// One full turn at most is taken off: 370 becomes 10, then the limits apply.
    /// </summary>
    public float ClampAngle(float angle, float min, float max)
    {
        if (angle < -360) angle += 360;
        if (angle > 360) angle -= 360;
        return Math.Clamp(angle, min, max);
    }
}
