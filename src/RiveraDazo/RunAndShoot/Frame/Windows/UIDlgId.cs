/*
 * Lists the ids by which UIMgr.ShowDlg finds a dialog; one with no registered dialog makes it
 * throw.
 */
namespace RunAndShootEnter;

/// <summary>(The names are fixed.)</summary>
public enum UIDlgId
{
    None, ResultDlg, SkinDlag, ExitGame, BoxDlg, GuideDlg, BossAwardDlg, SettingDlg, SignInDlg, TaskDlg, PowNumDlg, GiftDlg, GunTrialDlg, VictoryVedioDlg,
    UnLockGunDlg, OffLineEarningDlg, TreasureBoxDlg, SupplyDlg, DiceAwardDlg, SkinNewPlanDlg,
}
