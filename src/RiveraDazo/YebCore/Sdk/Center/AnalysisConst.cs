/*
 * Fixes the key texts under which AnalysisCenter describes an event, and some of the value texts.
 * Sender and service have to use the same text, so a changed value must be changed for both. As
 * constants they are copied into the assemblies that use them, which need a rebuild after a
 * change.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk.Center;

/// <summary>What describes an event to those who count it, and some of the values.</summary>
public static class AnalysisConst
{
    /// <summary>
    /// The text differs from the constant's name, so look it up through the constant.
    /// </summary>
    public const string ParamCustom = "ParamType";
    public const string ParamGUID = "ParamGUID";
    public const string ParamOpenID = "ParamOpenID";
    public const string ParamLevel = "ParamLevel";
    public const string ParamIsMultiple = "ParamIsMultiple";
    public const string ParamLevelTime = "ParamLevelTime";
    public const string ParamRes = "ParamRes";
    public const string ParamSex = "ParamSex";
    public const string ParamScore = "ParamScore";
    public const string ParamGold = "ParamGold";
    public const string ParamCity = "ParamCity";
    public const string ParamPhoneNum = "ParamPhoneNum";
    public const string ParamADSDK = "ParamADSDK";
    public const string ParamADPlacement = "ParamADPlacement";
    public const string ParamRegisterMethod = "ParamRegisterMethod";
    public const string ParamTutorialID = "ParamTutorialID";
    public const string ParamTutorialRes = "ParamTutorialRes";
    public const string SexUnknown = "0";
    public const string SexMale = "1";
    public const string SexFemale = "2";
    /// <summary>
    /// The same texts also serve as sex values above, so a value can be read only together with its
    /// key.
    /// </summary>
    public const string YES = "1";
    public const string NO = "0";
    public const string ActionId = "ActionId";
    public const string Param1 = "Param1";
    public const string Param2 = "Param2";
    public const string Param3 = "Param3";
}
