namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Something has to be pressed until nothing is left of it.</summary>
public class EatLevelBehavior0 : LevelBehavior
{
    public override void Start()
    {
        base.Start();
        EventManager.Instance.AddListener(EventDefine.EAT_MAINITEM_END, Solve);
    }

    public override void OnDestroy()
    {
        EventManager.Instance.RemoveListener(EventDefine.EAT_MAINITEM_END, Solve);
        base.OnDestroy();
    }
}
