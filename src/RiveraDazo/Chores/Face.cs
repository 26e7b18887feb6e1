namespace Chores;

/// <summary>A face that is ashamed of the dirt, giggles under the sponge, shakes at a wrong tool, fights a sneeze, and beams once all is clean.</summary>
public class Face : Component
{
    public Sprite dirty, tickled, clean, breath, sneeze;
    SpriteRenderer shown;
    Step step;
    Sneezing nose;
    ToolRack rack;

    public override void Awake() =>
        (shown, step, nose, rack) = (GetComponent<SpriteRenderer>(), GetComponentInParent<Step>(), GetComponentInParent<Sneezing>(), GetComponentInParent<ToolRack>());

    public override void Update()
    {
        bool says = rack.isRefused && !step.IsComplete;
        shown.sprite = step.IsComplete ? clean
            : nose.isSneezing ? sneeze : nose.isAboutTo ? breath : GameManager.Instance.IsInDrag && !says ? tickled : dirty;
        transform.localRotation = Rotation.Euler(0, 0, says ? 9 * MathF.Sin(Clock.time * 28) : 0);
    }
}
