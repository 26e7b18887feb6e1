/*
 * Gives a dialog whose RefreshDiceNum ignores its number and changes nothing.
 */
namespace RuduvOdururoEnter;

public class DiceDlg : BaseDlg
{
    public void RefreshDiceNum(int num) { }
}
