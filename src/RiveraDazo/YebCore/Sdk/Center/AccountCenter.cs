namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

public class AccountCenter : BaseCenter<AccountCenter>;
