/*
 * Lets the camera draw into a render target, sized once in Awake to fit the window that shows it,
 * and destroys it with this component.
 */
namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Shows on the canvas what its camera sees.</summary>
public class StageWindow : Component
{
    public RawImage window;
    RenderTarget picture;

    public override void Awake()
    {
        Vector2 size = window.rectangle.rect.size;
        window.texture = GetComponent<Camera>().targetTexture = picture = new RenderTarget((int)size.x, (int)size.y) { antiAliasing = Quality.antiAliasing };
    }

    public override void OnDestroy() => Destroy(picture);
}
