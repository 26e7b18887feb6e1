namespace DovoriDozezoriEnter;

/// <summary>A word that goes by itself.</summary>
public class TipDlg : BaseDlg;
