namespace RuduvOdururoEnter;

/// <summary>The hero in the viewers at home.</summary>
public class ShowPlayer : MonoSingleton<ShowPlayer>
{
    public void SelectTank(int id) { }
    public void SelectMergeGun(int id) { }
    public void CheckCloth(int index, bool isChange) { }
    public void Hide() { }
}
