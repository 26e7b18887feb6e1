/*
 * Passes a camera's drawing events on to Tell under their own method names. The image event also
 * carries its two pictures, packed into a single object that is filled anew at each call.
 */
namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>A camera draws.</summary>
public class LuaMonoEvent_Render : LuaMonoEvent
{
    /// <summary>The camera's picture, and the next one, which the script has to write.</summary>
    public class RenderTexture2
    {
        public RenderTarget src, dest;
    }

    /// <summary>
    /// One holder serves all calls, so a script that keeps it sees its fields change with the next
    /// image event.
    /// </summary>
    readonly RenderTexture2 held = new();

    protected override IEnumerable<string> functions => ["OnPreRender", "OnPostRender", "OnWillRenderObject", "OnRenderObject", "OnRenderImage"];

    public override void OnPreRender() => Tell(nameof(OnPreRender));
    public override void OnPostRender() => Tell(nameof(OnPostRender));
    public override void OnWillRenderObject() => Tell(nameof(OnWillRenderObject));
    public override void OnRenderObject() => Tell(nameof(OnRenderObject));

    public override void OnRenderImage(RenderTarget source, RenderTarget destination)
    {
        (held.src, held.dest) = (source, destination);
        Tell(nameof(OnRenderImage), held);
    }
}
