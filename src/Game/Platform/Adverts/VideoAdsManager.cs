namespace Game.Platform.Adverts;

/// <summary>Shows adverts that the player watches for a reward. The reward itself is the caller's to fetch from the server.</summary>
public sealed class VideoAdsManager : Component
{
    public const string ClassName = "lab.ads.VideoAds";

    /// <summary>A second request within this time is a double tap.</summary>
    private const float DoubleTapSeconds = 1;

    private static VideoAdsManager? instance;

    private Action? rewardsCallback;
    private bool _isWatchSuccessful;
    private float _watchVideoTime = float.MinValue;
    private bool isInitialized;

    public static VideoAdsManager Instance => instance.OrNone() ?? (instance = ZBaseMgr.createInstance<VideoAdsManager>(nameof(VideoAdsManager)));

    public bool IsPlayRewardVideo { get; private set; }

    /// <summary>Starts the advertising network, once in a process.</summary>
    public void Initialized()
    {
        if (isInitialized)
            return;
        isInitialized = true;
        ZAndroidTool.callStatic(ClassName, "validateIntegration");
        ZAndroidTool.callStatic(ClassName, "init", LabConfig.Advertising.appId);
    }

    public bool IsRewardedVideoAvailable() => ZAndroidTool.callStatic<bool>(ClassName, "isRewardedVideoAvailable");

    /// <param name="callback">Runs once, when a video that has been watched to its end closes.</param>
    /// <param name="from">Tells the network where in the game the video is shown.</param>
    public void ShowRewardedVideo(Action? callback, string from = "")
    {
        if (Clock.RealTime - _watchVideoTime <= DoubleTapSeconds)
            return;
        _watchVideoTime = Clock.RealTime;
        try
        {
            if (!IsRewardedVideoAvailable())
                return;
            (rewardsCallback, _isWatchSuccessful) = (callback, false);
            ZAndroidTool.callStatic(ClassName, "showRewardedVideo", from);
            IsPlayRewardVideo = true;
        }
        catch (Exception exception)
        {
            Log.Error($"展示视频广告出现异常：{exception}");
        }
    }

    // The network's messages.
    public void OnVideoRewarded(string placement) => (_isWatchSuccessful, IsPlayRewardVideo) = (true, false);

    public void OnVideoEnded(string placement) => IsPlayRewardVideo = false;

    public void OnVideoFailed(string error) => IsPlayRewardVideo = false;

    public void OnVideoClosed(string placement)
    {
        bool isEarned = _isWatchSuccessful;
        IsPlayRewardVideo = _isWatchSuccessful = false;
        if (isEarned)
            rewardsCallback?.Invoke();
    }

    protected override void Created() => Scenes.Keep(Object);

    protected override void Enabled() => World.Paused += OnPaused;

    protected override void Disabled() => World.Paused -= OnPaused;

    private void OnPaused(bool paused) => ZAndroidTool.callStatic(ClassName, "onApplicationPause", paused);
}
