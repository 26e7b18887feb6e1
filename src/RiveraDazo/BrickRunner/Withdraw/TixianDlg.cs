namespace BrickRunnerEnter;
public class TixianDlg : HaltingDlg;
