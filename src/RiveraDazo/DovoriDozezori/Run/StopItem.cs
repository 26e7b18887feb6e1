namespace DovoriDozezoriEnter;

/// <summary>A row of the pause: how good one of the run's items is, from C to S.</summary>
public class StopItem : Component
{
    /// <summary>The item's number.</summary>
    public int id;
    public Image bg;

    /// <summary>C, B, A, S.</summary>
    public int grade;
    public float skill_C, skill_B, skill_A, skill_S;

    /// <summary>Kept: all rows are graded by the first row of the table.</summary>
    public int index;
    public float num;

    public override void OnEnable()
    {
        index = 0;
        // The fifth item has no strength.
        if (id == 4) return;
        List<float> steps = ConfigManager.instance.skillDetailedConfig.infos[index].skillList;
        (skill_C, skill_B, skill_A, skill_S) = (steps[0], steps[1], steps[2], steps[3]);
        PlayerControl player = PlayerControl.instance;
        float value = id switch
        {
            0 => player.ATK_UP * 100,
            1 => player.skill_1 * 100,
            2 => player.DAMAGE_REDUCE * 100,
            3 => player.skill_3 * 100,
            5 => player.skill_5 * 100,
            // Kept: a hundred times too much.
            6 => player.skill_6 * 10000,
            _ => player.skill_7,
        };
        if (id != 3) num = value;
        ChangeBG(value, id <= 3);
    }

    /// <param name="fromC">The worst grade is C, not B.</param>
    public void ChangeBG(float value, bool fromC)
    {
        if (value >= skill_S) grade = 3;
        else if (fromC) grade = value <= skill_C ? 0 : value <= skill_B ? 1 : value <= skill_A ? 2 : grade;
        else if (value >= skill_A) grade = 2;
        else if (value >= skill_B) grade = 1;
        bg.sprite = RunDlg.instance.cardBackSprites[grade];
    }
}
