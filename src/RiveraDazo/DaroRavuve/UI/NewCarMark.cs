namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Shows its mark as long as there are harvesters that the player has not looked at.</summary>
public class NewCarMark : Component
{
    public GameObject mark;

    public override void OnEnable() => Update();
    public override void Update() => mark.SetActive(DataManager.Instance.playerData.newUnlockedCarIdList.Count > 0);
}
