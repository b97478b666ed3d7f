namespace Game.Shop.Promotions;

/// <summary>A downloaded picture that is asked for again when it doesn't come, after ever longer pauses and not for ever.</summary>
public sealed class PatientPicture : OTA_Texture
{
    private const float FirstPause = 2;
    private const float LongestPause = 64;

    public void Show(string name, Action? arrived = null)
    {
        Stop();
        if (name != "")
            Ask(name, arrived, FirstPause);
    }

    public void Stop()
    {
        CancelCalls();
        Release();
    }

    private void Ask(string name, Action? arrived, float pause)
    {
        if (pause <= LongestPause)
            CallLater(() => Ask(name, arrived, pause * 2), pause);
        SetInterstitialAdsRes(name, picture =>
        {
            if (picture == null)
                return;
            CancelCalls();
            arrived?.Invoke();
        });
    }
}
