namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>Where the app was got from. The numbers stand in the game's key.</summary>
public enum EChannel
{
    h5 = 0, wx = 1, qq = 2, tt = 3, vivo = 5, oppo = 6,
    nosdk_ios = 100, ios = 101, appstore = 199,
    nosdk_android = 200, android = 201, pknow_a = 202, a3839 = 203, yfay_a = 204, yyb = 205, gp = 299,
    pangle = 301, a233 = 302, momoyu = 303, taptap = 304, huawei = 305, xiaomi = 306,
}
