namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

public class ADCenter : BaseCenter<ADCenter>;
