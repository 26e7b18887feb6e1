namespace GoodMiner;

/// <summary>A toggle that is on already is touched.</summary>
public delegate void OnToggleClickWhileIsOnEventHandler(IQuenmoorToggle toggle);
