namespace RuduvOdururoEnter;

public class GetCoinDlg : BaseDlg;
