namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Sdk;

/// <summary>How an operation of a service failed. Null stands for success.</summary>
public class Error
{
    int m_domain, m_code, m_nativeCode;
    string m_description = "";

    /// <summary>An <see cref="ErrorDomain"/>.</summary>
    public int Domain { get => m_domain; set => m_domain = value; }

    /// <summary>An <see cref="ErrorHttpCode"/>, or another code of the domain.</summary>
    public int Code { get => m_code; set => m_code = value; }

    /// <summary>As the service itself told it.</summary>
    public int NativeCode { get => m_nativeCode; set => m_nativeCode = value; }

    public string Description { get => m_description; set => m_description = value; }

    public override string ToString() => $"[Domain: {m_domain} NativeCode: {m_nativeCode} Code: {m_code} Description: {m_description}]";
}
