namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

public class AnalysisCenter : BaseCenter<AnalysisCenter>;
