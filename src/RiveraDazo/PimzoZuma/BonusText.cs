/*
 * Shows a text that fades and then removes its own object. Show only stores the text and starts
 * the fade; Start writes it into the meshes, so Show has to come before Start.
 */
namespace vuskPimzoZadiEnter;

/// <summary>Points, shown where they were won.</summary>
public class BonusText : Component
{
    public TextMesh[] textMeshs = [];
    public string text;

    public void Show(string text)
    {
        this.text = text;
        float opacity = 1;
        Tweens.To(() => opacity, value => OnUpdate(opacity = value), 0, 0.3f).Delay(0.7f).TiedTo(gameObject).OnEnd(OnAnimationComplete);
    }

    public override void Start()
    {
        textMeshs = GetComponentsInChildren<TextMesh>();
        foreach (TextMesh mesh in textMeshs) mesh.text = text;
    }

    public void OnUpdate(float value)
    {
        // At most the first two meshes fade; a further one keeps its opacity until the object
        // goes.
        foreach (TextMesh mesh in textMeshs.Take(2))
        {
            Color color = mesh.color;
            color.a = value;
            mesh.color = color;
        }
    }

    public void OnAnimationComplete() => Destroy(gameObject);
}
