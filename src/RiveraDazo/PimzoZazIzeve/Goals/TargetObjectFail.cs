namespace ZAZIzeves.Scripts.Targets;

/// <summary>Shows only a goal that was missed.</summary>
public class TargetObjectFail : TargetObject
{
    public override void Update()
    {
        if (Count <= 0) gameObject.SetActive(false);
    }
}
