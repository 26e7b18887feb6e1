/*
 * Passes reset and close on from the main screen to the game entry.
 */
namespace HarnqShuiGuanNew;

public class UIMain : Component
{
    public void ResetGame() => HarnqShuiGuanNewEnter.Instance.Reset();
    public void BackHome() => HarnqShuiGuanNewEnter.Instance.Close();
}
