/*
 * Turns keys and touches into the hero's moves. UpdateInput runs the frame: UpdateKeys and
 * UpdateTouch act at once or leave a direction in VertInput, which then becomes a strike or a step
 * back. A touch is answered once, as a swipe when it has gone far enough or as a tap when it ends.
 * Turns to the side wait in HorizInputQueue and are taken only in the boss fight. DealWithInput
 * and InputMoveSelf let other code give moves without a touch.
 */
namespace RunAndShootEnter;

/// <summary>What the player tells him.</summary>
public partial class PlayerController
{
    /// <summary>So many turns can wait in the arena.</summary>
    public int ContinuousHorizInput = 1;

    readonly Queue<int> HorizInputQueue = new();

    /// <summary>Of this frame: 1 up, -1 down.</summary>
    int VertInput;

    /// <summary>The present touch has been answered, or is none of his.</summary>
    bool handledFingerMoveInput = true;
    public bool DoubleTapped;
    float fTouchBeganPosX, fTouchBeganPosY;

    /// <summary>Pixels that make a swipe: to the sides and down, and up.</summary>
    public float fFingerMoveHorizThreshold = 12, fFingerMoveVertThreshold = 16;

    /// <summary>The touch began on a button.</summary>
    bool isOnButton;

    void UpdateInput()
    {
        // Cleared each frame, or one swipe would strike again in every frame after it.
        VertInput = 0;
        if (bControllable)
        {
            UpdateKeys();
            UpdateTouch();
            if (VertInput > 0) AttackSelf();
            else if (VertInput < 0) BackOff();
        }
        DoubleTapped = false;
        // Stands outside the test of bControllable, so steering in the boss fight is updated even
        // while he takes no input.
        UpdateAttackBossSteer();
    }

    void UpdateKeys()
    {
        if (Input.GetKeyDown(Key.Z)) BackOff();
        else if (Input.GetKeyDown(Key.C)) AttackSelf();

        // One chain, so a single key of these counts in a frame, the upper before the lower. Z and
        // C have their own chain above.
        if (Input.GetKeyDown(Key.A)) AddNewHorizInput(-1);
        else if (Input.GetKeyDown(Key.D)) AddNewHorizInput(1);
        else if (Input.GetKeyDown(Key.W)) VertInput = 1;
        else if (Input.GetKeyDown(Key.S)) VertInput = -1;
        else if (Input.GetKeyDown(Key.L)) Jump(30, false);
        else if (Input.GetKeyDown(Key.F)) isTempFire = true;
        else if (Input.GetKeyDown(Key.K)) _forwardMode = ForwardMode.Climbing;
    }

    void UpdateTouch()
    {
        Vector3 at = Input.mousePosition;
        if (Input.GetMouseButtonDown(0))
        {
            // Decided at the press and kept until the next one, so a touch that began on a button
            // stays ignored even if it slides off. isHeroTouch lets a touch through although it
            // lies over the interface.
            isOnButton = EventSystem.current != null && EventSystem.current.IsPointerOver() && !TrainInput.isHeroTouch;
            if (handledFingerMoveInput) (fTouchBeganPosX, fTouchBeganPosY) = (at.x, at.y);
            handledFingerMoveInput = false;
        }
        if (isOnButton)
        {
            handledFingerMoveInput = true;
            return;
        }
        // Measured from where the touch began, not from the last frame, so a slow swipe counts
        // too. Once answered, the rest of the touch does nothing.
        if (Input.GetMouseButton(0) && !handledFingerMoveInput) handledFingerMoveInput = TakeSwipe(at.x - fTouchBeganPosX, at.y - fTouchBeganPosY);
        if (Input.GetMouseButtonUp(0))
        {
            // No swipe came of this touch, so its release is a tap.
            if (!handledFingerMoveInput)
            {
                DoubleTapped = true;
                AttackSelf();
            }
            handledFingerMoveInput = true;
        }
        DoubleTapped = false;
    }

    /// <returns>The finger has gone far enough to mean it.</returns>
    bool TakeSwipe(float x, float y)
    {
        // Down is tested first and in plain pixels: x 10 and y -20 is a swipe down, since 20 is
        // more than both 10 and the threshold of 12.
        if (y < 0 && Math.Abs(x) < Math.Abs(y))
        {
            if (y >= -fFingerMoveHorizThreshold) return false;
            VertInput = -1;
            return true;
        }
        // Compares shares of the screen, not pixels. On 1080 by 1920, x 20 and y 30 go sideways,
        // as 20 * 1920 is more than 30 * 1080.
        if (Math.Abs(x) * Screen.height >= Math.Abs(y) * Screen.width)
        {
            if (Math.Abs(x) <= fFingerMoveHorizThreshold) return false;
            // Who has not learned to turn the floor can't do it.
            if (GuideMgr.Instance.IsFinishGuide(x < 0 ? 7 : 9)) AddNewHorizInput(Math.Sign(x));
            // Answered even when the turn was refused, or the release would strike as a tap.
            return true;
        }
        if (y <= fFingerMoveVertThreshold) return false;
        VertInput = 1;
        return true;
    }

    /// <param name="dir">-1 is left, 1 right.</param>
    public void AddNewHorizInput(int dir)
    {
        // Outside the boss fight, or with the queue full, the turn is dropped. With room for one,
        // a second turn is lost while the first waits.
        if (isAttackBossMode && HorizInputQueue.Count < ContinuousHorizInput) HorizInputQueue.Enqueue(dir);
    }

    public void AddNewHorizInput_Guide(int dir) => AddNewHorizInput(dir);

    /// <summary>
    /// Differs from swipes: up jumps and down slides here, where a swipe strikes or steps back.
    /// Other values do nothing.
    /// </summary>
    public void DealWithInput(InputMove direction)
    {
        if (direction == InputMove.Up) Jump(0, false);
        else if (direction == InputMove.Down) Downslide();
        else if (direction == InputMove.Left) AddNewHorizInput(-1);
        else if (direction == InputMove.Right) AddNewHorizInput(1);
    }

    public void InputMoveSelf()
    {
        // Does the same as a swipe down, under the same condition.
        if (bControllable) BackOff();
    }
}
