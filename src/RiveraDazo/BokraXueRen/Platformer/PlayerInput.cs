namespace BokraXueRen;

/// <summary>What the player wants: by the controls on the screen, or by keys (arrows or A, D, W to go and jump; Z, C or S to shoot).</summary>
public class PlayerInput : Component
{
    bool wantsJump, wantsThrow, wasHeld;

    public float horizontal
    {
        get
        {
            float keys = (AnyHeld(Key.Right, Key.D) ? 1 : 0) - (AnyHeld(Key.Left, Key.A) ? 1 : 0);
            return keys != 0 ? keys : LAxisInput.Instance.GetValue();
        }
    }

    bool isHeld => RAxisInput.Instance.GetDown() || AnyHeld(Key.Z, Key.C) || AnyHeld(Key.S, Key.Down);

    static bool AnyHeld(Key one, Key other) => Input.GetKey(one) || Input.GetKey(other);

    // Kept until the next physics step: there are frames without one. Late, when all controls have heard of this frame's fingers.
    public override void LateUpdate()
    {
        bool jumps = Input.GetKeyDown(Key.Up) || Input.GetKeyDown(Key.W);
        wantsJump |= jumps || ButtonInput.Instance.GetDown();
        wantsThrow |= isHeld && !wasHeld;
        wasHeld = isHeld;
        // Who uses keys has understood as much as who uses the screen.
        if (AnyHeld(Key.Right, Key.D) || AnyHeld(Key.Left, Key.A)) PanelMain.Instance.ShowGuide1(false);
        if (jumps) PanelMain.Instance.ShowGuide2(false);
    }

    /// <summary>Held, or tapped since the last throw, however shortly.</summary>
    public bool TakeThrow()
    {
        bool wanted = isHeld || wantsThrow;
        wantsThrow = false;
        return wanted;
    }

    public bool TakeJump()
    {
        bool wanted = wantsJump;
        wantsJump = false;
        return wanted;
    }
}
