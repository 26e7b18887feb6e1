/*
 * Adds one method to BaseLayer, which only writes a fixed word to the log.
 */
namespace RuduvOdururoEnter;

public class GameLayer : BaseLayer
{
    public void ShowDebug() => Log.Info("UIMgr");
}
