/*
 * Holds one Device for the whole program, made together with the centre on first use.
 */
namespace ZizedOzoziru.QoppCore;

public class SDKCenter
{
    static SDKCenter s_instance;
    readonly Device m_device = new();

    public static SDKCenter GetInstance() => s_instance ??= new SDKCenter();
    public static Device GetDevice() => GetInstance().m_device;
}
