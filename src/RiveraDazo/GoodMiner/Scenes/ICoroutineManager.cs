/*
 * Starts stepwise tasks and stops them by routine, by handle or all together.
 */
using System.Collections;

namespace Quenmoor;

public interface ICoroutineManager
{
    RunningTask StartCoroutine(IEnumerator routine);
    void StopCoroutine(IEnumerator routine);
    void StopCoroutine(RunningTask handle);
    void StopAllCoroutines();
}
