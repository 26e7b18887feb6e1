/*
 * Moves a trail and a particle effect to the finger, polling the drawing frame each Update.
 * mIsDrawing remembers the last state, so the effect starts and stops only when a touch begins or
 * ends.
 */
namespace DrawBallWay;

/// <summary>Glitter that follows the finger while it draws.</summary>
public class FingerTrail : Component
{
    [Stored("mTrail")] TrailRenderer mTrail;
    [Stored("mTouchFx")] ParticleSystem mTouchFx;
    bool mIsDrawing;

    public override void Update()
    {
        if (InGameUI.Instance == null) return;
        DrawingFrame frame = InGameUI.Instance.Drawing;
        if (!frame.IsTouchOverFrame)
        {
            if (mIsDrawing) mTouchFx.Stop();
            mIsDrawing = false;
            return;
        }
        Vector3 finger = frame.GetWorldPosForTouch();
        transform.position = new Vector3(finger.x, finger.y, transform.position.z);
        if (mIsDrawing) return;
        mIsDrawing = true;
        // Cleared after the move, or the trail would streak across from the last stroke.
        mTrail.Clear();
        mTouchFx.Play();
    }
}
