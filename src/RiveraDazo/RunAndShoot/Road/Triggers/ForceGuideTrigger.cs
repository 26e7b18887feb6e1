namespace RunAndShootEnter;

/// <summary>Explains something that lies ahead, unless the player knows it.</summary>
public class ForceGuideTrigger : OnceTrigger
{
    public int _guideStep;

    protected override void Reach()
    {
        if (!GuideMgr.Instance.IsFinishGuide(_guideStep)) UIMgr.Instance.ShowTip(UITipId.ForceGuideTip, Params.Factory.Create(_guideStep));
    }
}
