using System.Collections;

namespace Ostrel.Base;

public interface IRunnableTask
{
    /// <summary>The task's routine. Each advance does one step; what it yields is not looked at, so it tests its own conditions.</summary>
    IEnumerator OnExcute();
}
