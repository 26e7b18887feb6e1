/// <summary>The hero wants more bars.</summary>
[Serializable]
public class PlayerBarCountLessTargetCount : HeroTask
{
    public override TreeStatus OnUpdate() => When(hero.Count < hero.TargetBarCount);
}
