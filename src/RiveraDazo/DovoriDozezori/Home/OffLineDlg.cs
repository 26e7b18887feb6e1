namespace DovoriDozezoriEnter;

/// <summary>What came in while the player was away.</summary>
public class OffLineDlg : BaseDlg;
