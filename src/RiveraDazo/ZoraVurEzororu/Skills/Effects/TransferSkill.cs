namespace ZoraVurEzororu;

/// <summary>A profession becomes another one: in all barracks, and in the shop.</summary>
public class TransferSkill : SkillBase
{
    public Profession formerProfession, toProfession;

    public override void Attack()
    {
        base.Attack();
        if (UIManager.Instance.panelsDic.TryGetValue(nameof(ReadyPanel), out YBasePanel ready))
        {
            List<Profession> sold = ((ReadyPanel)ready).randomProfessIndex;
            for (int i = 0; i < sold.Count; i++)
                if (IsFormer(sold[i])) sold[i] = toProfession;
        }
        foreach (CreatBarracks holder in BuyBarracksManager.Instance.allBarracks)
        {
            if (!IsFormer(holder.profession)) continue;
            holder.ChangeProfession(toProfession);
            ObjectPoolManager.Instance.Show("MergeEffect", holder.transform.position, 2);
        }
        Destroy(gameObject);
    }

    /// <summary>Also one that has taken the first branch already.</summary>
    bool IsFormer(Profession profession) => profession == formerProfession || profession == formerProfession + 1;
}
