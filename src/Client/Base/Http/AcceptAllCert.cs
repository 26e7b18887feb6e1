using System.Security.Cryptography.X509Certificates;

namespace Ostrel.Base;

/// <summary>
/// Says whether a certificate passes the system's normal checks. (The name is fixed and tells the opposite.) Requests make
/// these checks by themselves, with the chain that the server sends; this is for those who hold nothing but the bytes.
/// </summary>
[ScriptSlots]
public class AcceptAllCert
{
    public virtual bool ValidateCertificate(byte[] certificateData)
    {
        using X509Certificate2 certificate = X509CertificateLoader.LoadCertificate(certificateData);
        using var chain = new X509Chain();
        chain.ChainPolicy.RevocationMode = X509RevocationMode.NoCheck;
        return chain.Build(certificate);
    }
}
