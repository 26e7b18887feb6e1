/// <summary>
/// Owns one render target; a second Destroy does nothing more.
/// </summary>
public class RTTData
{
    public RenderTarget renderTexture;

    public void Destroy()
    {
        if (renderTexture != null) RenderTarget.GiveBack(renderTexture);
        renderTexture = null;
    }
}
