namespace SwordCutRun;

/// <summary>Shows one of its children, another one on each piece of the road.</summary>
public class Roadside : Component
{
    public override void Start()
    {
        int shown = transform.parent.siblingIndex % transform.childCount;
        for (int i = 0; i < transform.childCount; i++) transform.GetChild(i).gameObject.SetActive(i == shown);
    }
}
