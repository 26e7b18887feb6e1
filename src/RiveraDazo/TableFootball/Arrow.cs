/*
 * Puts an arrow on its target and sizes it, but only when UpdateInternal is called; setting Scale
 * just stores a share held between 0 and 1.
 */
namespace RiveraDazo.TableFootball;

/// <summary>Points where the shot will go; longer for a harder one.</summary>
public class Arrow : Component
{
    public Transform target;
    public float minScale = 0.5f, maxScale = 1;
    public Renderer modelRenderer;
    float scale;

    public float Scale { get => scale; set => scale = Maths.Clamp01(value); }

    public Color RendererColor
    {
        set
        {
            foreach (Material material in modelRenderer.materials) material.color = value;
        }
    }

    public void UpdateInternal()
    {
        transform.position = target.position;
        // With the default limits a share of 0.5 gives 0.75, on all three axes alike.
        transform.localScale = Vector3.one * (minScale + (maxScale - minScale) * scale);
    }
}
