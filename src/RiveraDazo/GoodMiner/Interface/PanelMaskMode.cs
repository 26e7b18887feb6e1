namespace GoodMiner;

public enum PanelMaskMode
{
    None = 0,
    /// <summary>What lies behind the window takes no taps.</summary>
    Block = 1,
    /// <summary>A tap beside the window closes it.</summary>
    ClickDisappear = 2,
}
