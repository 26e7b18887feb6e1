namespace Chores;

/// <summary>A face that is ashamed of the dirt, giggles under the sponge, and beams when all is clean.</summary>
public class Face : Component
{
    public Sprite dirty, tickled, clean;
    SpriteRenderer shown;

    public override void Awake() => shown = GetComponent<SpriteRenderer>();

    public override void Update()
    {
        GameManager game = GameManager.Instance;
        shown.sprite = game.State == GameState.End ? clean : game.IsInDrag ? tickled : dirty;
    }
}
