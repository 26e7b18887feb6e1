namespace ZizedOzoziru.QoppGame;

/// <summary>The sight. It closes in two stages; a throw of the second one hits harder.</summary>
public class AimTipsWrapper(UiGroup aimTipsCom)
{
    const float Grown = 1.5f;

    readonly UiGroup _aimTipsCom = aimTipsCom;
    readonly Image _status1Img = aimTipsCom.GetChild("Img_Status1").Get<Image>(), _status2Img = aimTipsCom.GetChild("Img_Status2").Get<Image>();

    /// <summary>0 at rest, else the stage.</summary>
    readonly UiController _statusCtrl = aimTipsCom.GetController("Ctrl_Status");
    float _statusTime;
    int _aimLv = 1;

    public int GetAimLv() => _aimLv;

    /// <summary>In pixels of the screen, from its upper left corner.</summary>
    public void SetXY(float x, float y)
    {
        Rectangle place = _aimTipsCom.rectangle;
        if (((Rectangle)place.parent).ScreenToLocal(new Vector2(x, Screen.height - y), null, out Vector2 local)) place.localPosition = local;
    }

    /// <param name="statusTime">Seconds of a stage.</param>
    public void StartAction(float statusTime)
    {
        _aimLv = 1;
        _statusTime = statusTime;
        _statusCtrl.selectedIndex = 1;
        _aimTipsCom.rectangle.TweenScale(Grown, 3 * _statusTime);
        Fill(_status1Img).OnEnd(OnStatus2Action);
    }

    public void OnStatus2Action()
    {
        _aimLv = 2;
        VibratetUtil.Vibratet();
        _statusCtrl.selectedIndex = 2;
        Fill(_status2Img);
    }

    Tween Fill(Image ring)
    {
        ring.fillAmount = 0;
        return ring.TweenFill(1, _statusTime).Ease(Ease.Linear);
    }

    public void KillAction()
    {
        foreach (EngineObject part in new EngineObject[] { _aimTipsCom.rectangle, _status1Img, _status2Img }) Tweens.Stop(part);
        _aimTipsCom.rectangle.localScale = Vector3.one;
        _statusCtrl.selectedIndex = 0;
    }
}
