namespace Game.Assets.Audio;

public interface ISoundPlayer
{
    void PlayBGM(string bgmName);

    void PlaySFX(string sfxName);

    void StopBGM();

    void PauseBGM(bool pause);

    void StopSFX();
}
