namespace MischievousDog;

/// <summary>What a decided level shows: a feast, or dogs that laugh.</summary>
public class Ending : Component
{
    public GameObject won;
    public SoundClip winClip, loseClip;
    bool isShown;

    public void Show(bool hasWon)
    {
        // Two waits may end with the same loss, and during a pause both get through.
        if (isShown) return;
        isShown = true;
        AudioManager.Instance.PlaySeSound(hasWon ? winClip : loseClip, 1);
        if (hasWon)
        {
            won.transform.position += Vector3.right * MischievousDogBehaviour.Instance.m_camera.transform.position.x;
            won.SetActive(true);
        }
        else foreach (Dog dog in MischievousDogBehaviour.Instance.dogs) dog.SwitchState(DogState.Laugh);
    }
}
