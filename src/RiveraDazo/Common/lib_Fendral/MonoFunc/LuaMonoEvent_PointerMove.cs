namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>The pointer comes to an interface element, or leaves it.</summary>
public class LuaMonoEvent_PointerMove : LuaMonoEvent
{
    /// <summary>What the scripts want to hear.</summary>
    public bool hasOnPointerEnter, hasOnPointerExit;

    protected override IEnumerable<string> functions
    {
        get
        {
            if (hasOnPointerEnter) yield return nameof(OnPointerEnter);
            if (hasOnPointerExit) yield return nameof(OnPointerExit);
        }
    }

    public override void OnPointerEnter(PointerEvent e) => Tell(nameof(OnPointerEnter), e);
    public override void OnPointerExit(PointerEvent e) => Tell(nameof(OnPointerExit), e);
}
