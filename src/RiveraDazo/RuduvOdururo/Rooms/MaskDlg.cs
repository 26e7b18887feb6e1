namespace RuduvOdururoEnter;

/// <summary>The tasks.</summary>
public class MaskDlg : BaseDlg;
