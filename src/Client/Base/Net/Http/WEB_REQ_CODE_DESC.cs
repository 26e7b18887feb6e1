/*
 * Turns a result code into a Chinese text by using the negated code as an index.
 */
namespace Ostrel.Base;

[ScriptSlots]
public static class WEB_REQ_CODE_DESC
{
    /// <summary>
    /// The order must follow the codes from 0 down to -10: ConnectFailure is -4 and reads texts[4].
    /// </summary>
    static readonly string[] texts = ["操作成功", "不支持分块模式", "不支持GZip模式", "头部数据解析失败", "连接失败", "系统错误", "任务取消", "HTTP返回了错误状态码", "线程中止", "异常", "不支持跳转"];

    public static string GetCodeDesc(int code) => code is <= 0 and >= -10 ? texts[-code] : "";

    internal static string Text(this WEB_REQ_CODE code) => GetCodeDesc((int)code);
}
