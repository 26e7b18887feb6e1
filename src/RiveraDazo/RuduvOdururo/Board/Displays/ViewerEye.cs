namespace RuduvOdururoEnter;

/// <summary>A camera before the models that screens show; it rests while nobody looks.</summary>
public class ViewerEye : Component
{
    /// <summary>Of its picture, in pixels. 0 by 0 is the whole screen: what is seen there lies where the eye says.</summary>
    public int width = 640, height = 640;
    RenderTarget picture;
    int viewers;

    internal Texture Open()
    {
        var eye = GetComponent<Camera>();
        if (picture == null) eye.targetTexture = picture = new RenderTarget(width == 0 ? Screen.width : width, height == 0 ? Screen.height : height) { antiAliasing = Quality.antiAliasing };
        viewers++;
        eye.enabled = true;
        return picture;
    }

    internal void Shut()
    {
        if (--viewers == 0) GetComponent<Camera>().enabled = false;
    }

    public override void OnDestroy()
    {
        if (picture != null) Destroy(picture);
    }
}
