using Ostrel.Common;

namespace Ostrel.Sdk;

/// <summary>Ids that stay the same for this installation and say nothing about the machine.</summary>
static class Identity
{
    /// <summary>32 hex digits, others for each use.</summary>
    public static string Make(string use) => AlgorithmUtils.HashUtf8MD5(use + Device.id);
}
