using System.Globalization;

namespace ZoraVurEzororu;

/// <summary>A power as it can be offered.</summary>
public class Skill
{
    public SkillName powerName { get; set; }
    public UsableTime UsableTimes { get; set; }

    /// <summary>Its quality, from 1 to 3.</summary>
    public int level { get; set; }

    /// <summary>Numbers of texts in the table, and the texts once it is read. "#Value#" stands for the strength.</summary>
    public string powerShowName { get; set; }
    public string powerDescription { get; set; }

    public string explained => powerDescription.Replace("#Value#", "<color=#00FF2C>" + skillNumber.ToString(CultureInfo.InvariantCulture) + "</color>");

    /// <summary>How strong it is.</summary>
    public float skillNumber { get; set; }

    /// <summary>Seconds between two strokes of one that strikes again and again.</summary>
    public float skillTriggerInter { get; set; }

    /// <summary>From this level on it is offered.</summary>
    public int UnlockLevel { get; set; }
}
