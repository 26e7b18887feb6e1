/*
 * Passes each command it is told of to the component's own OnNotify, so that a component need not
 * be a SceneObject.
 */
using Quenmoor;

namespace GoodMiner;

/// <summary>Hears the scene's commands for a component.</summary>
public class CmdAdaptor : SceneObject, INotify
{
    readonly BaseMonoBehaviour mono;

    public CmdAdaptor(BaseMonoBehaviour mono) => this.mono = mono;
    public CmdAdaptor(BaseMonoBehaviour mono, string chainPoint) : base(chainPoint) => this.mono = mono;

    public void OnNotify(ICommand command) => mono.OnNotify(command);
}
