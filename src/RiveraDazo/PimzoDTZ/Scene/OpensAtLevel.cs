namespace vuskPimzoDTZEnter;

/// <summary>Something that lower levels do without: there is one new thing at a time.</summary>
public class OpensAtLevel : Component
{
    public int level = 2;

    public override void Awake() => gameObject.SetActive(GlobalValue.levelPlaying >= level);
}
