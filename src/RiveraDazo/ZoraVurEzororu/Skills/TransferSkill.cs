namespace ZoraVurEzororu;

/// <summary>Turns all barracks of a profession, and those that are for sale, into what it can become.</summary>
public class TransferSkill : RaiseSkill
{
    public Profession formerProfession, toProfession;

    /// <summary>Also its first branch, which lies behind it.</summary>
    bool IsFormer(Profession profession) => profession == formerProfession || profession == formerProfession + 1;

    protected override void Raise()
    {
        if (UIManager.Instance.panelsDic.TryGetValue(nameof(ReadyPanel), out YBasePanel ready))
        {
            List<Profession> forSale = ((ReadyPanel)ready).randomProfessIndex;
            for (int i = 0; i < forSale.Count; i++)
                if (IsFormer(forSale[i])) forSale[i] = toProfession;
        }
        foreach (CreatBarracks holder in BuyBarracksManager.Instance.allBarracks)
        {
            if (!IsFormer(holder.barracks.profession)) continue;
            holder.ChangeProfession(toProfession);
            ObjectPoolManager.Instance.Show("MergeEffect", holder.transform.position, 2);
        }
    }
}
