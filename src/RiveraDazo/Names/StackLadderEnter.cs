// What this game does in its own way.
using RiveraDazo.Kits.Launch;

namespace StackLadderEnter;

/// <summary>The game's entry sets where its parts are, each time it opens.</summary>
public class LaunchCopy : ILaunchCopy
{
    public static GameObject pool { get; set; }
    public static Action<string, Action<EngineObject>> loader { get; set; }
    public static string keyPrefix => nameof(StackLadderEnter);
    public static string tables => "riveradazo/stackladder/prefab/refdata/";
    public static string windowMask => "Prefab/WindowMask";
    public static bool keepsTips => true;
    public static bool closesWindows => false;
    public static bool shortensNumbers => true;
    public static Func<string, SoundClip> sounds => static name =>
    {
        var holder = Util.GetChildControl<SoundData>(pool, "Art/Sound/" + name);
        return holder == null ? null : holder.audioClip;
    };
}

/// <summary>Messages. Their numbers are fixed; the first fourteen are the same in all games on the launch kit.</summary>
public enum SendType
{
    TimeUpdate = 1, LoadingProgress, SignChane, GradeChange, ExpChange, GoldChange, ScoreChange, RoleChange, SignDayChange, TryUnLockItem,
    UnLockItemSuccess, UseItemChange, TaskComplete, TaskValueChange,

    StartBattle, TotalReset, CtrlDown, CtrlDrag, CtrlUp, UseSkinChange, SelectGame, SetCameraPos, SetRotCamera, ResetBattle, CollectCoin, LangChange,
    LevelProgress, OpenChest, NewChestKey, ShowChestClose, CloseChest, AddChestKey, TryOpenChest, CheatCompleteChest, AddLevelRewardGold,
    CollectLevelReward, LevelComplete, StackRollerUpgradeMsg,
}

/// <summary>Carries a sound inside the game's template.</summary>
public class SoundData : Component
{
    public SoundClip audioClip;
}

/// <summary>Carries a text inside the game's template.</summary>
public class DataProxy : Component
{
    public TextAsset textAsset;
}
