namespace MischievousDog;

/// <summary>What a decided level shows: a feast, or dogs that laugh.</summary>
public class Ending : Component
{
    public GameObject won;
    public SoundClip winClip, loseClip;

    public void Show(bool hasWon)
    {
        AudioManager.Instance.PlaySeSound(hasWon ? winClip : loseClip, 1);
        if (hasWon)
        {
            won.transform.position += Vector3.right * MischievousDogBehaviour.Instance.m_camera.transform.position.x;
            won.SetActive(true);
        }
        else foreach (Dog dog in MischievousDogBehaviour.Instance.dogs) dog.SwitchState(DogState.Laugh);
    }
}
