/// <summary>The hero can pay for a step.</summary>
[Serializable]
public class PlayerHeroBarCountGreaterZero : HeroTask
{
    public override TreeStatus OnUpdate() => When(hero.Count >= 1);
}
