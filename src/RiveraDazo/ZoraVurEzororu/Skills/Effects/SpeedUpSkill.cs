namespace ZoraVurEzororu;

/// <summary>Barracks work faster.</summary>
public class SpeedUpSkill : TimedSkill
{
    public override void Attack()
    {
        base.Attack();
        HelpForAWhile(more =>
        {
            raises.barracksGenerateCharacterSpeedUp += more;
            foreach (CreatBarracks holder in BuyBarracksManager.Instance.allBarracks)
            {
                holder.barracks.generateCharacterInterval.speed += more;
                holder.GetComponentInChildren<RespiratoryEffect>().speed += more;
            }
        });
    }
}
