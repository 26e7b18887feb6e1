namespace StackLadderEnter;

/// <summary>Messages. Their numbers are fixed; the first fourteen are the same in all games on the launch kit.</summary>
public enum SendType
{
    TimeUpdate = 1, LoadingProgress, SignChane, GradeChange, ExpChange, GoldChange, ScoreChange, RoleChange, SignDayChange, TryUnLockItem,
    UnLockItemSuccess, UseItemChange, TaskComplete, TaskValueChange,

    StartBattle, TotalReset, CtrlDown, CtrlDrag, CtrlUp, UseSkinChange, SelectGame, SetCameraPos, SetRotCamera, ResetBattle, CollectCoin, LangChange,
    LevelProgress, OpenChest, NewChestKey, ShowChestClose, CloseChest, AddChestKey, TryOpenChest, CheatCompleteChest, AddLevelRewardGold,
    CollectLevelReward, LevelComplete, StackRollerUpgradeMsg,
}
