namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

public class ShareCenter : BaseCenter<ShareCenter>;
