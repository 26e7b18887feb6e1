namespace RuduvOdururoEnter;

/// <summary>Where a gun is carried as long as a guide darkens the board.</summary>
public class OutPoint : MonoSingleton<OutPoint>
{
    public Transform outPointParent;

    public override void Update() => outPointParent.gameObject.SetActive(outPointParent.childCount > 0);
}
