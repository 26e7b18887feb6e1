namespace Chores;

/// <summary>A face that is ashamed of the dirt, giggles under the sponge, fights a sneeze, and beams once all is clean.</summary>
public class Face : Component
{
    public Sprite dirty, tickled, clean, breath, sneeze;
    SpriteRenderer shown;
    Step step;
    Sneezing nose;

    public override void Awake() => (shown, step, nose) = (GetComponent<SpriteRenderer>(), GetComponentInParent<Step>(), GetComponentInParent<Sneezing>());

    public override void Update() => shown.sprite = step.IsComplete ? clean
        : nose.isSneezing ? sneeze : nose.isAboutTo ? breath : GameManager.Instance.IsInDrag ? tickled : dirty;
}
