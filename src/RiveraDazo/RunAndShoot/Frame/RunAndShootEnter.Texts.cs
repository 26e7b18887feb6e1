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

    /// <summary>Short notes of the shops.</summary>
    public string noGold = "Not enough gold", noKey = "Not enough keys", noEarnings = "Nothing has been earned yet", notOwned = "You don't own it yet", passFirst = "Win level {0}",
        tryFast = "Twice the shooting speed, for free", tryFire = "Twice the fire power, for free", nextTasks = "New tasks in ", goldAward = "Gold +", powerAward = "Power +";

    /// <summary>How things are come by: for gold, by levels, from bosses.</summary>
    public string ways = "For gold|By winning levels|From bosses";
    public string days = "Day 1|Day 2|Day 3|Day 4|Day 5|Day 6|Day 7";

    /// <summary>By their numbers in the table.</summary>
    public string tasks = "Win levels: {0}|Watch films: {0}|Collect gold: {0}|Get new looks or guns: {0}|Buy upgrades: {0}|Collect keys: {0}|Come back to life: {0}";

    /// <summary>Doors, titles and buttons of the shops.</summary>
    public string upgrades = "Upgrades", guns = "Guns", looks = "Looks", loot = "Boxes", todo = "Tasks", signIn = "Daily gift", award = "For you", take = "Take", great = "Great!", watch = "Watch a film", most = "MAX";
    public string power = "Power", health = "Health", income = "Gold an hour", earned = "Earned meanwhile", earnMore = "Win levels and take coins on the road to earn more.", tomorrow = "Come back tomorrow!";
    public string fromBoxes = "You find it in the boxes", fromLevels = "It comes with late levels", allOwned = "All of them are yours", keysFrom = "Each new ordinary level gives a key",
        gunsFor = "Guns shoot those who run ahead of you", newGun = "New in the shop";
}
