namespace RunAndShootEnter;

/// <summary>The same under its other name.</summary>
[Serializable]
public class XXXInfo : SkyParamInfo;
