/*
 * Shows the catch's value times the multiplier for 0.7 seconds, then hides the text, glides to its
 * parent's origin and removes itself. MachineState_Shrink sets data right after copying the
 * prefab, as Start reads it.
 */
namespace GoodMiner;

/// <summary>What a catch is worth flies to the money of the level, its parent.</summary>
public class MoneyFly : BaseMonoBehaviour
{
    public Label moneyText;
    public OreData data;

    public override void Start()
    {
        moneyText.text = (GI.Data.Multiple * data.Value).ToString();
        StartOnceTimer(_ => Fly(), 0.7f);
    }

    void Fly()
    {
        moneyText.gameObject.SetActive(false);
        transform.TweenLocalPosition(Vector3.zero, 0.5f).Ease(Ease.Linear).OnEnd(() =>
        {
            GI.AudioMgr.PlayEffect(AudioConfig.FlyCoin);
            // Sent on arrival: LevelMoney grew already when the claw came home.
            SendEvent(new EventConfig.RefreshLevelEvent());
            Destroy(gameObject);
        });
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        Tweens.Stop(transform);
    }
}
