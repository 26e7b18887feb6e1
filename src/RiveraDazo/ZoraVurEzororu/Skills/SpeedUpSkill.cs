namespace ZoraVurEzororu;

/// <summary>All barracks work and breathe faster.</summary>
public class SpeedUpSkill : TimedSkill
{
    readonly List<RespiratoryEffect> breaths = new();

    public override void Attack()
    {
        base.Attack();
        breaths.AddRange(BuyBarracksManager.Instance.allBarracks.SelectMany(holder => holder.GetComponentsInChildren<RespiratoryEffect>()));
        Raise(atk);
        EndWith(() => Raise(-atk));
    }

    void Raise(float by)
    {
        raises.barracksGenerateCharacterSpeedUp += by;
        // Those built meanwhile began with the higher speed, but their breath did not.
        foreach (CreatBarracks holder in BuyBarracksManager.Instance.allBarracks) holder.barracks.generateCharacterInterval.speed += by;
        foreach (RespiratoryEffect breath in breaths)
            if (breath != null) breath.speed += by;
    }
}
