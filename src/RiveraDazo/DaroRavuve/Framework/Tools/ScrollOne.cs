namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>A drag that moves one step: after it the owner's spring runs, and only a new touch drags again.</summary>
public class ScrollOne : Scroll
{
    public bool canNextOne = true;
    public bool isTouchedLast, isOneStart, canNextOneLast, isCanNextOne, isStartDrag;

    public override void Update()
    {
        bool isDown = isPressed;
        canNextOne = !isDown && !isSpringed;
        if (!canNextOneLast && canNextOne) isCanNextOne = true;
        canNextOneLast = canNextOne;
        if (!isSpringed) Spring();
        else if (isDown && !isTouchedLast && isCanNextOne)
        {
            StartDrag();
            isStartDrag = true;
        }
        else if (isDown && isStartDrag) Drag();
        isTouchedLast = isDown;
    }

    /// <summary>The owner sets <see cref="Scroll.isSpringed"/> when its movement has ended.</summary>
    public void StartSpring()
    {
        isSpringed = isStartDrag = false;
        StopDrag();
    }
}
