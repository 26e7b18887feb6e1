namespace RunAndShootEnter;

/// <summary>What players read. The client gives the texts of its language.</summary>
public partial class RunAndShootEnter
{
    /// <summary>For rows of 5, 10, 20, 40, 60, 100, 150 and more strikes.</summary>
    public string praise = "Nice!|Great!|Super!|Awesome!|Amazing!|Unstoppable!|Legendary!|Godlike!";
    /// <summary>A new floor begins: its number.</summary>
    public string floor = "FLOOR {0}";

    /// <summary>The best floor that was reached, and how many there are.</summary>
    public string bestFloor = "MAX FLOOR:{0}/{1}";

    /// <summary>Advice after a run, and its texts where they are others than the table's.</summary>
    public string tip = "<color=#F75151>Tips:</color><color=#FBB252>{0}</color>", tips = "";

    public string Tip(TipsInfo row) => string.Format(tip, tips == "" ? row.mes : tips.Split('|')[row.index - 1]);

    /// <summary>Percent for each eye; then for attack, hit points and recovery what the die is called and what it gave.</summary>
    public string dice = "DICEx{0}%", diceTitles = "ATTACK DICE|HP DICE|REGEN DICE", diceInfos = "ATTACK+{0}%|HP+{0}%|HP REGEN{0}%";

    /// <summary>Titles, buttons and signs of the screens.</summary>
    public string paused = "Paused", goOn = "Continue", runAgain = "Run again", revive = "Revive", giveUp = "Give up", done = "OK", settings = "Settings", sound = "Sound", vibration = "Vibration",
        chooseDie = "Choose a die", victory = "VICTORY!", defeat = "DEFEATED", levelGold = "Level", roadGold = "Road", quit = "Quit";
}
