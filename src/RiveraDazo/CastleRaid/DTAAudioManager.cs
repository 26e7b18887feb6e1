namespace CastleRaid;

/// <summary>
/// Where the parts of a level tell what could be heard. Nothing plays from here: what a level sounds like is up to its template.
/// </summary>
public class DTAAudioManager
{
    static DTAAudioManager singleton;

    public bool openMusic = true;

    public static DTAAudioManager GetSingleton() => singleton ??= new DTAAudioManager();

    public void SetAudioState(bool open) => openMusic = open;

    public void PlayAudio(string path, bool loop) { }
    public void PlayDTADie() { }
    public void PlayDTAAdd() { }
    public void PlayDTAWin() { }
    public void PlayDTAFaile() { }
    public void PlayDTAMove() { }
    public void PlayDTAIdle() { }
    public void PlayDTAFight() { }
    public void PlayDTABgMusic() { }
    public void StopDTABgMusic() { }
}
