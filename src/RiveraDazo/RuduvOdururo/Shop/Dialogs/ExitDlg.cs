namespace RuduvOdururoEnter;

public class ExitDlg : BaseDlg;
