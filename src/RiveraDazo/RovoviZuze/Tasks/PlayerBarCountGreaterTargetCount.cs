/// <summary>The hero has as many bars as he wants.</summary>
[Serializable]
public class PlayerBarCountGreaterTargetCount : HeroTask
{
    public override TreeStatus OnUpdate() => When(hero.Count >= hero.TargetBarCount);
}
