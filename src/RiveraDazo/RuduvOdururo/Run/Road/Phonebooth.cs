namespace RuduvOdururoEnter;

/// <summary>Stands at a save point and lights up when it is passed.</summary>
public class Phonebooth : Component
{
    public GameObject noPassShow, passShow, _noPassObj, _passObj;

    public override void OnEnable() => NoPassShow();

    public void PassShow() => Show(true);
    public void NoPassShow() => Show(false);

    void Show(bool isPassed)
    {
        noPassShow.SetActive(!isPassed);
        _noPassObj.SetActive(!isPassed);
        passShow.SetActive(isPassed);
        _passObj.SetActive(isPassed);
    }
}
