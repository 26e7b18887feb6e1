/// <summary>How many bars the hero wants before he builds.</summary>
[Serializable]
public class SetTargetBarCountByPlayer : HeroTask
{
    public TreeVariable<int> Value = new();

    public override void OnStart()
    {
        base.OnStart();
        Log.Info(gameObject.name + " 要拾取的目标值" + Value.value);
        hero.TargetBarCount = Value.value;
    }
}
