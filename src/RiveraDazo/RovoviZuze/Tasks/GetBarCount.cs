/// <summary>How many bars the hero carries.</summary>
[Serializable]
public class GetBarCount : HeroTask
{
    public TreeVariable<int> OutPut = new();

    public override TreeStatus OnUpdate()
    {
        OutPut.value = hero.Count;
        return TreeStatus.Succeeded;
    }
}
