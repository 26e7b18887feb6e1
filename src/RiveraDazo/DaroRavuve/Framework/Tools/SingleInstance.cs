using System.Threading;

namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>The one object of a plain class, made on first use by whichever thread comes first.</summary>
public class SingleInstance<T> where T : class, new()
{
    static T m_instance;
    static readonly Lock locked = new();

    public static T Instance
    {
        get
        {
            if (m_instance is null)
                lock (locked) m_instance ??= new T();
            return m_instance;
        }
        set => m_instance = value;
    }
}
