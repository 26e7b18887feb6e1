namespace RunAndShootEnter;

/// <summary>Takes touches for the training, all over the screen.</summary>
public class TrainInput : Component
{
    float fTouchBeganPosX, fTouchBeganPosY;

    /// <summary>Pixels that make a swipe; the second one is for none.</summary>
    public float fFingerMoveHorizThreshold = 8, fFingerMoveVertThreshold = 2;

    /// <summary>The touch of this frame has ended a story. It is the move that was shown, so the hero takes it, too.</summary>
    public static bool isHeroTouch => TrainGuideDlg.Instance.Exists(out TrainGuideDlg dialog) && dialog.closedAt == Clock.frameCount && dialog.curNeedMoveDir != StepBack;

    /// <summary>The story that teaches to step back.</summary>
    const InputMove StepBack = InputMove.Plot_ContinueMonster;

    public override void OnPointerDown(PointerEvent e)
    {
        if (!TrainGuideDlg.Instance.Exists(out TrainGuideDlg dialog) || dialog.curNeedMoveDir is < InputMove.Plot_FindMonster or > InputMove.Plot_AfterRevive) return;
        dialog.closedAt = Clock.frameCount;
        dialog.HandleInputMove(dialog.curNeedMoveDir);
        // The blow is on its way: whatever he touches now must save him, a tap and the button too.
        if (dialog.curNeedMoveDir == StepBack) PlayerController.Instance.InputMoveSelf();
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        if (SceneControl.Instance.IsScaleTimeStop) (fTouchBeganPosX, fTouchBeganPosY) = (e.position.x, e.position.y);
    }

    public override void OnEndDrag(PointerEvent e)
    {
        if (SceneControl.Instance.IsScaleTimeStop) TrainGuideDlg.Instance.HandleInputMove(Classify(e.position.x - fTouchBeganPosX, e.position.y - fTouchBeganPosY));
    }

    /// <summary>What is none of the other moves counts as upward.</summary>
    InputMove Classify(float x, float y)
    {
        if (y < 0 && Math.Abs(x) < Math.Abs(y))
        {
            if (y >= -fFingerMoveHorizThreshold) return InputMove.Up;
            // Kept: it is told like an error.
            Log.Error("向下");
            return InputMove.Down;
        }
        if (Math.Abs(x) * Screen.height < Math.Abs(y) * Screen.width || Math.Abs(x) <= fFingerMoveHorizThreshold) return InputMove.Up;
        return x < 0 ? InputMove.Left : InputMove.Right;
    }
}
