namespace SwordCutRun;

/// <summary>An item with guards at its sides.</summary>
public class BroadsideItemCtrl : ItemCtrl
{
    public bool leftShellShow = true, rightShellShow = true;
    public GameObject leftShellObj, rightShellObj;

    public override void Start()
    {
        leftShellObj.SetActive(leftShellShow);
        rightShellObj.SetActive(rightShellShow);
    }
}
