namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

/// <summary>Sharing with friends, and notifications of its own.</summary>
public class ShareCenter : NotifyingCenter<ShareCenter>;
