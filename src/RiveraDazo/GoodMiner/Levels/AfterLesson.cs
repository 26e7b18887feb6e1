namespace GoodMiner;

/// <summary>Is not there in the first level: nothing begins that one anew.</summary>
public class AfterLesson : Component
{
    public override void Awake() => gameObject.SetActive(GI.Data.level != 1);
}
