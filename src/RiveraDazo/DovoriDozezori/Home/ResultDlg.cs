namespace DovoriDozezoriEnter;

/// <summary>How a level ended.</summary>
public class ResultDlg : BaseDlg;
