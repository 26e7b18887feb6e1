/// <summary>A mask whose rectangle is a hole: what is below it in the tree takes no touches there.</summary>
[ScriptSlots]
public class HoleMask : Mask
{
    public override bool IsRaycastLocationValid(Vector2 sp, Camera eventCamera) =>
        !isActiveAndEnabled || !((Rectangle)transform).Contains(sp, eventCamera);
}
