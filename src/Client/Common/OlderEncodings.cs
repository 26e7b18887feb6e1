using System.Runtime.CompilerServices;
using System.Text;

namespace Ostrel.Common;

/// <summary>Tables, documents and servers' answers may name encodings, such as gb2312, that are not there unless asked for.</summary>
static class OlderEncodings
{
#pragma warning disable CA2255 // Readers of many kinds need them, also in tools that never start a client.
    [ModuleInitializer]
    internal static void Register() => Encoding.RegisterProvider(CodePagesEncodingProvider.Instance);
#pragma warning restore CA2255
}
