/*
 * Places the camera so that a level's yard fills the width of the picture, and turns it between a
 * straight menu view and a slanted game view. Awake must run first, since the static methods use
 * the camera and the angle that it stores. Init jumps to the menu view at once, while the
 * ChangeAngle methods glide there. Put and Turn both get the position from Place.
 */
using System.Collections;

namespace PimzoParkInc;

/// <summary>Looks at the yard's middle from where all of it is in sight.</summary>
public class CameraController : Component
{
    const float FirstView = 45, View = 50, ZoomSeconds = 1.5f, TurnSeconds = 0.5f, GameYaw = -15, Margin = 1, MenuMargin = 5;

    public static Camera MainCamera { get; private set; }

    /// <summary>Degrees from the left edge to the right one.</summary>
    static float hfov;

    static Tween turning;

    public override void Awake()
    {
        MainCamera = GetComponent<Camera>();
        // The camera's own angle is the vertical one: 60 degrees at an aspect of 0.5 give about
        // 32.2 across. It is read before the zoom changes the field of view.
        hfov = 2 * MathF.Atan(MathF.Tan(MainCamera.fieldOfView * MathF.PI / 360) * MainCamera.aspect) * 180 / MathF.PI;
        MainCamera.fieldOfView = FirstView;
        StartTask(Zoom());
    }

    static IEnumerator Zoom()
    {
        yield return null;
        MainCamera.TweenFieldOfView(View, ZoomSeconds).Ease(Ease.BackOut);
    }

    public static void Init(Level level)
    {
        // A turn still under way would overwrite the new pose.
        turning?.Stop();
        Put(level, level.size.firstValue + MenuMargin, 0);
    }

    static void Put(Level level, float width, float yaw)
    {
        Transform eye = MainCamera.transform;
        eye.eulerAngles = new Vector3(eye.eulerAngles.x, yaw, 0);
        eye.position = Place(level, width, eye.forward);
    }

    /// <summary>On the line of sight through the yard's middle, as high as a width needs to fill the picture.</summary>
    static Vector3 Place(Level level, float width, Vector3 forward)
    {
        float height = width / 2 / MathF.Tan(hfov * MathF.PI / 360);
        // Looking down makes forward.y negative, so this steps back along the sight until y equals
        // the height. With a height of 17 and a forward.y of -0.5 the factor is -34. A level gaze
        // would divide by zero.
        return new Vector3(level.size.firstValue / 2f, 0, level.size.secondValue / 2f) + forward * (height / forward.y);
    }

    /// <summary>
    /// The slanted view needs room for the yard's diagonal: 6 by 8 gives 10, and 11 with the
    /// margin.
    /// </summary>
    public static void ChangeAngleToGamePosition(Level level) =>
        Turn(level, new Vector2(level.size.firstValue, level.size.secondValue).magnitude + Margin, GameYaw);

    public static void ChangeAngleToMenuPosition(Level level) => Turn(level, level.size.firstValue + MenuMargin, 0);

    static void Turn(Level level, float width, float yaw)
    {
        turning?.Stop();
        Transform eye = MainCamera.transform;
        float pitch = eye.eulerAngles.x, from = eye.eulerAngles.y;
        // Angles may read as 0 to 360, so -15 comes back as 345. Without this the way back to 0
        // would be nearly a full turn.
        if (from > 180) from -= 360;
        Vector3 start = eye.position, end = Place(level, width, Rotation.Euler(pitch, yaw, 0) * Vector3.forward);
        float share = 0;
        turning = Tweens.To(() => share, s =>
        {
            share = s;
            eye.SetPose(Vector3.Lerp(start, end, s), Rotation.Euler(pitch, from + (yaw - from) * s, 0));
        }, 1, TurnSeconds).Ease(Ease.SineInOut).TiedTo(MainCamera);
    }
}
