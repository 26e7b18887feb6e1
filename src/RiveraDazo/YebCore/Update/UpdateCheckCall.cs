namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Update;

/// <param name="exceptionMsg">Why it could not be found out, or null.</param>
public delegate void UpdateCheckCall(UpdateMode updateMode, string exceptionMsg);
