namespace ZoraVurEzororu;

/// <summary>A card that lies on the table until it is used.</summary>
public class SkillUI : Component
{
    /// <summary>Among the offers, and on the table; without the second the first one lies there, too.</summary>
    public Sprite skillSprite1, skillSprite2;
    public SkillName skillName;

    /// <summary>The part that bobs.</summary>
    public Transform Model;
    [NotStored] public float skillATK;

    public void SetATK(float atk) => skillATK = atk;
    public void UseSkill() { }
    public void TriggerSkill() { }
}
