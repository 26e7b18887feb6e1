namespace RiveraDazo.lib_Fendral.MonoFunc;

/// <summary>A camera has drawn everything solid.</summary>
[AfterOpaque]
public class LuaMonoEvent_RenderImageOpaque : LuaMonoEvent
{
    /// <summary>The camera's picture, and the next one, which the script has to write.</summary>
    public class RenderTexture2
    {
        public RenderTarget src, dest;
    }

    readonly RenderTexture2 held = new();

    protected override IEnumerable<string> functions => ["OnRenderImage"];

    public override void OnRenderImage(RenderTarget source, RenderTarget destination)
    {
        (held.src, held.dest) = (source, destination);
        Tell(nameof(OnRenderImage), held);
    }
}
