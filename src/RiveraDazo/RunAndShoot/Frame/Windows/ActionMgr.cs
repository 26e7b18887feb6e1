using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>News between the parts of the game. Who listens begins when it is enabled and stops when it is disabled.</summary>
public class ActionMgr : LazySingleton<ActionMgr>
{
    public Action OnChangeSkinRefreshAction, OnLevelUpAction, OnSignInRefreshAction, OnRefreshKeyImageAction, OnMainLevelUpAction, OnSkinDlgGuideFinishAction, OnNewSkinDlgRefreshAction;

    /// <summary>With the gun's number.</summary>
    public Action<int> OnChangeGunAction, OnBuyGunAction;

    /// <summary>With the page, from 0.</summary>
    public Action<int> OnGunPageChangeAction, OnSkinPageChangeAction;

    public Action<bool> OnSelectLevelAction;

    /// <summary>The dice box has broken: monsters count their hit points anew.</summary>
    public Action OnUpdateMonsterHpAction;
    public Action OnPlayerCutHpAction;

    /// <summary>The fight in the arena: he is warned, he is on his way in, the boss wakes, the boss is dead.</summary>
    public Action OnAttackBossStep_One_Action, OnAttackBossStep_Two_Action, OnAttackBossStep_Three_Action, OnAttackBossStep_Four_Action;
}
