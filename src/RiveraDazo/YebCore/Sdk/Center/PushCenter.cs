namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

public class PushCenter : BaseCenter<PushCenter>;
