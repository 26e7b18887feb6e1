namespace vusk.RiruVade;

/// <summary>The pictures of the skills, and the pause.</summary>
public class ItemContain : Component
{
    public Sprite[] ActiveSkill_Sprite = [], PassiveSkill_Sprite = [];

    /// <summary>One for each place of a skill. Scripts fill them.</summary>
    public static Sequence sequence1, sequence2, sequence3, sequence4;

    public void PauseGame() => Clock.timeScale = 0;
    public void RePlayGame() => Clock.timeScale = 1;
}
