/*
 * Passes the joystick's direction to the fish on the same object and turns it by the vertical
 * part. Init must run first, as it finds fish and joystick and sets isPause, without which Update
 * does nothing.
 */
namespace RiveraDazo.ZadeDud;

/// <summary>Steers the player's fish, and tilts it.</summary>
public class ReceiveJoyStick : Component
{
    const float Strongest = 4, Tilting = 2, Degrees = 30, Quickness = 15;

    [NotStored] public BubbleJoyStick JoyStick;
    [NotStored] public BaseFish fish;
    [NotStored] public float currentVertical, currentHorizontal, currentAngle;

    /// <summary>Kept: it steers while this is set.</summary>
    [NotStored] public bool isPause;

    public void Init()
    {
        fish = GetComponent<BaseFish>();
        JoyStick = ((BubbleGameMgr)Managers.referee).JoyStick;
        isPause = true;
    }

    public override void Update()
    {
        if (!isPause || JoyStick == null) return;
        // Runs before the stick is read, so the tilt follows the values of the frame before.
        UpdateAngle();
        GetJoyStickVerticalSpeed();
        fish.SetVertical(currentVertical, currentHorizontal);
    }

    public void UpdateAngle()
    {
        if (MathF.Abs(transform.eulerAngles.z - GetAngle()) > 1)
            transform.rotation = Rotation.Slerp(transform.rotation, Rotation.Euler(0, 0, currentAngle), Clock.fixedDeltaTime * Quickness);
    }

    public void GetJoyStickVerticalSpeed()
    {
        Vector2 stick = JoyStick.GetJoy();
        // Limits the length but keeps the direction: (6, 8) becomes (2.4, 3.2).
        if (stick.magnitude > Strongest) stick = stick.normalized * Strongest;
        (currentVertical, currentHorizontal) = (stick.x, stick.y);
        currentAngle = GetAngle();
    }

    /// <summary>
    /// A vertical part of 1 gives 30 degrees, and anything from 2 upwards gives 60.
    /// </summary>
    public float GetAngle() => Math.Clamp(currentVertical, -Tilting, Tilting) * Degrees;
}
