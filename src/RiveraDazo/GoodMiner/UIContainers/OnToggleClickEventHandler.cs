namespace GoodMiner;

/// <summary>A toggle that was off is touched.</summary>
public delegate void OnToggleClickEventHandler(IQuenmoorToggle toggle);
