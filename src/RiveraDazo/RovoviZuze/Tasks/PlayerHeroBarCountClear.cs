/// <summary>The hero throws all his bars away.</summary>
[Serializable]
public class PlayerHeroBarCountClear : HeroTask
{
    public override void OnStart()
    {
        base.OnStart();
        hero.RemoveAll();
    }
}
