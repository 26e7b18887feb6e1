namespace RuduvOdururoEnter;

/// <summary>A short text that goes by itself.</summary>
public class TipDlg : BaseDlg;
