namespace GoodMiner;

public interface IAudioPlayer
{
    bool isPlaying { get; }
    void Init(SoundSource audioSrc);
    void Destroy();
    void SetStart(bool bGently);
    void SetStop(bool bGently);
    void Reset();

    /// <summary>Once a frame, by the owner.</summary>
    void Update();
}
