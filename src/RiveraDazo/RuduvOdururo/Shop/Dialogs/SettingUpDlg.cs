namespace RuduvOdururoEnter;

public class SettingUpDlg : BaseDlg;
