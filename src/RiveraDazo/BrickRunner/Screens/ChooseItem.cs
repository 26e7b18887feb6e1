/*
 * Answers a touch with the button sound and nothing else.
 */
namespace BrickRunnerEnter;

public class ChooseItem : Component
{
    public void Init() { }
    public void BtnClick(GameObject button) => SoundManager.instance.Play(SoundId.UIBtn);
}
