/*
 * Sends a beam on each update from the sides that are switched on, with left and down as the
 * negated right and up vectors. The base update runs first, and the tip is handled in
 * PreUpdateInternal.
 */
namespace RiveraDazo.LasterOverload;

/// <summary>A laser.</summary>
public class StandardSource : EmittingNode
{
    /// <summary>The sides that shine.</summary>
    public bool UseUp, UseDown, UseLeft, UseRight;

    public override void PreUpdateInternal(ref GameData gameData) => ShowTip(ref gameData);

    public override void UpdateInternal(ref GameData gameData)
    {
        base.UpdateInternal(ref gameData);
        if (UseUp) Emit(tUp, gameData.linkers, ref gameData);
        if (UseDown) Emit(-tUp, gameData.linkers, ref gameData);
        if (UseRight) Emit(tRight, gameData.linkers, ref gameData);
        if (UseLeft) Emit(-tRight, gameData.linkers, ref gameData);
    }
}
