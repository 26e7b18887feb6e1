using System.Collections;

namespace GoodMiner;

public class ProcedureController
{
    /// <summary>Runs a stepwise task in the current scene. (The name is fixed.)</summary>
    public RunningTask Excute(IEnumerator routine) => GI.CoroutineMgr.StartCoroutine(routine);
}
