namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Update;

/// <summary>What the servers have for the app: nothing, a new app, or new resources.</summary>
public enum UpdateMode { None, UpdateApp, UpdateRes }
