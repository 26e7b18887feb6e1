namespace RuduvOdururoEnter;

public class GetDiamDlg : BaseDlg;
