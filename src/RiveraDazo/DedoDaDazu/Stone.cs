namespace DedoDaDazu;

/// <summary>Takes the place of its box, so that no stroke passes here.</summary>
public class Stone : Component
{
    public override void Start()
    {
        GetComponentInParent<DrawBox>().gameObject.SetActive(false);
        transform.SetParent(transform.parent.parent.parent, true);
        GetComponentInChildren<Canvas>().gameObject.SetActive(false);
    }
}
