/*
 * Steers the harvester by the joystick of the player view. The stick's events only store the drag,
 * and MyFixedUpdate turns the stored offset into a direction for MoveCtrl.
 */
using vuskDaroRavuve.Scripts.UI;

namespace vuskDaroRavuve.Scripts;

/// <summary>The harvester that the stick steers.</summary>
public class Player : Role
{
    /// <summary>The longest way of the stick that counts.</summary>
    const float FullSpeed = 3;

    [NotStored] public bool isDraging;
    [NotStored] public Vector3 dragOffset, dragDeltaOffset;
    JoystickUI joystick;

    public override void Awake()
    {
        joystick = PlayerView.Instance.myJoystickUI;
        joystick.onBeginDrag += OnBeginDrag;
        joystick.onDrag += OnDrag;
        joystick.onEndDrag += OnEndDrag;
    }

    /// <summary>
    /// Takes off the same three handlers that Awake put on, or the stick would go on calling a
    /// destroyed player.
    /// </summary>
    public override void OnDestroy()
    {
        joystick.onBeginDrag -= OnBeginDrag;
        joystick.onDrag -= OnDrag;
        joystick.onEndDrag -= OnEndDrag;
    }

    void OnBeginDrag(Vector3 center) => (isDraging, dragOffset) = (true, Vector3.zero);
    void OnDrag(Vector3 offset, Vector3 delta) => (dragOffset, dragDeltaOffset) = (offset, delta);
    void OnEndDrag() => isDraging = false;

    public void MyFixedUpdate()
    {
        // A zero offset has no heading to turn to.
        if (!isDraging || !isInited || dragOffset == Vector3.zero) return;
        Vector3 way = SceneUtil.GetFollowPoint(Vector3.zero, dragOffset, FullSpeed);
        // The stick's up and down become forward and back on the ground.
        moveCtrl.Move(new Vector3(way.x, 0, way.y));
    }
}
