/*
 * Names the dialogs; ExitDlg.Reset parses its object's name into one of these.
 */
namespace BrickRunnerEnter;

public enum DlgId
{
    NoneDlg, ExitDlg, RankDlg, NoticeDlg, ResultDlg, RunDlg, SignInDlg, RewardDlg, SkinDlg, TopLevelsDlg, UpLvDlg, StopDlg, SetDlg, PauseDlg, ReviveDlg,
    TipDlg, RedPacketDlg, RedPacketAwardDlg, TixianDlg, FullTankDlg,
}
