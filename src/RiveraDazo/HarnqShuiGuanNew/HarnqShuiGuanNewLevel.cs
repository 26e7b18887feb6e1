namespace HarnqShuiGuanNew;

public class HarnqShuiGuanNewLevel : Level<HarnqShuiGuanNewLevel>
{
    /// <summary>Of all water. Each pipe copies it.</summary>
    public Material Water;

    /// <summary>Counts the trees. It enters itself.</summary>
    [NotStored] public checker Checker;
    public ShuiDao Shuidao;

    public override void Awake()
    {
        base.Awake();
        UIManager.Instance.OpenUI(UIType.UIMain);
    }
}
