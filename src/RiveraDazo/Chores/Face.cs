namespace Chores;

/// <summary>A face that is ashamed of the dirt, giggles under the sponge, and beams once all is clean.</summary>
public class Face : Component
{
    public Sprite dirty, tickled, clean;
    SpriteRenderer shown;
    Step step;

    public override void Awake() => (shown, step) = (GetComponent<SpriteRenderer>(), GetComponentInParent<Step>());

    public override void Update() => shown.sprite = step.IsComplete ? clean : GameManager.Instance.IsInDrag ? tickled : dirty;
}
