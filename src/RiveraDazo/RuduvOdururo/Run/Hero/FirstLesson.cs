namespace RuduvOdururoEnter;

/// <summary>Lets the shooting lesson come whenever the first level begins, for two thugs. The record counts it as learnt from the start.</summary>
public class FirstLesson : Component
{
    public override void Start()
    {
        if (UIManager.Instance.LVid == 1) (AppData.Instance.isKillTeach, AppData.Instance.teachNum) = (false, 1);
    }
}
