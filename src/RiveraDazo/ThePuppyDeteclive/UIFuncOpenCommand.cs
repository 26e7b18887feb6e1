/*
 * Two commands whose Execute does nothing, so running them changes no state.
 */
namespace ThePuppyDeteclive;

public struct UIFuncOpenCommand : ICommand { public void Execute() { } }
public struct UIFuncCloseCommand : ICommand { public void Execute() { } }
