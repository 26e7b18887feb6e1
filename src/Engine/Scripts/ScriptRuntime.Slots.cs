using System.Reflection;

namespace Engine;

public sealed partial class ScriptRuntime
{
    readonly HashSet<FieldInfo> filledSlots = new();

    /// <summary>Fills an override slot, or empties it with null. The next call of the method sees it.</summary>
    internal void FillSlot(FieldInfo slot, ScriptFunction function)
    {
        slot.SetValue(null, function is null ? null : new ScriptSlot(function));
        if (function is null) filledSlots.Remove(slot);
        else filledSlots.Add(slot);
    }

    void EmptySlots()
    {
        foreach (FieldInfo slot in filledSlots)
            if (slot.GetValue(null) is ScriptSlot { runtime: var owner } && owner == this) slot.SetValue(null, null);
        filledSlots.Clear();
    }
}
