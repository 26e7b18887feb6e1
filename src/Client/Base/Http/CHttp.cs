namespace Ostrel.Base;

/// <summary>The door to plain HTTP requests. The task executor binds itself to it.</summary>
[ScriptSlots]
public class CHttp : Singleton<CHttp>
{
    IRunnableTaskExecutor m_pCoroutinePoolExcutor;

    public CHttp() => RunableTaskExecutor.Initialize();

    public bool Create(IRunnableTaskExecutor coroutinePoolExcutor)
    {
        if (coroutinePoolExcutor is null)
        {
            Log.Error("CHttp Create failed! coroutinePoolExcutor == null.");
            return false;
        }
        m_pCoroutinePoolExcutor = coroutinePoolExcutor;
        m_pCoroutinePoolExcutor.SetMaxConcurrent(99);
        return true;
    }

    public void Release() => m_pCoroutinePoolExcutor = null;

    /// <summary>The executor is gone: the next use makes both anew.</summary>
    internal static void Forget() => _instance = null;
}
