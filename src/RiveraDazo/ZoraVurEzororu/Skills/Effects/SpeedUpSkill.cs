namespace ZoraVurEzororu;

/// <summary>Barracks work faster.</summary>
public class SpeedUpSkill : TimedSkill
{
    public override void Attack()
    {
        base.Attack();
        RespiratoryEffect[] breaths = [.. BuyBarracksManager.Instance.allBarracks.SelectMany(holder => holder.GetComponentsInChildren<RespiratoryEffect>())];
        HelpForAWhile(more =>
        {
            raises.barracksGenerateCharacterSpeedUp += more;
            // Those built meanwhile began with the higher speed, but their breath did not.
            foreach (CreatBarracks holder in BuyBarracksManager.Instance.allBarracks) holder.barracks.generateCharacterInterval.speed += more;
            foreach (RespiratoryEffect breath in breaths)
                if (breath != null) breath.speed += more;
        });
    }
}
