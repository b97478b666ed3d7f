namespace Game.Platform.StandIns;

/// <summary>In place of a video, a placard with a count-down.</summary>
public sealed class Placards() : StandIn("videos")
{
    private PlacardView? shown;

    public override object? Call(string method, params object?[] arguments)
    {
        if (method == "isRewardedVideoAvailable")
            return MainContainer.instance != null && !shown.IsAlive();
        if (method != "showRewardedVideo")
            return base.Call(method, arguments);

        shown = Present<PlacardView>();
        shown?.Play(() => Report(nameof(VideoAdsManager.OnVideoRewarded)), () => Report(nameof(VideoAdsManager.OnVideoClosed)));
        return null;
    }

    private static void Report(string message) => World.Find(nameof(VideoAdsManager))?.Send(message, "");
}
