namespace Game.Events.Festivals;

/// <summary>The requests of both flip boards. An answer goes to the board that asked.</summary>
[StartupModel(55)]
public sealed class FestivalProxy() : Proxy(NAME)
{
    public const string NAME = "FestivalProxy";

    public static FestivalProxy? Instance => ProxyManager.GetProxy<FestivalProxy>();

    public static FestivalInfo? Festival => ProxyManager.GetProxy<HomeProxy>()?.loadInfoVO?.festival_info;

    public static int festivalId => Festival?.id ?? 0;

    /// <summary>Shows the present festival's picture of this name.</summary>
    public static void ShowArt(OTA_Texture widget, string prefix)
    {
        if (Festival is { } festival)
            widget.SetMiscRes(prefix + Utils.IntToString(festival.id));
    }

    public void RequestHalloween() => Request(ApplicationFacade.MODULE_HALLOWEEN);

    public void RequestChristmas() => Request(ApplicationFacade.MODULE_CHRISTMAS);

    public void RefreshHalloween() => Refresh(ApplicationFacade.MODULE_HALLOWEEN_REFRESH_REP);

    public void RefreshChristmas() => Refresh(ApplicationFacade.MODULE_CHRISTMAS_REFRESH_REP);

    public void FlipHalloweenItem(int index) => Flip(index, ApplicationFacade.MODULE_HALLOWEEN_FLIP_REP, failed: null);

    /// <param name="failed">Runs when the flip is refused or its answer is lost.</param>
    public void FlipChristmasItem(int index, Action failed) => Flip(index, ApplicationFacade.MODULE_CHRISTMAS_FLIP_REP, failed);

    private void Request(string answer) => Ask<FestivalInfoVO>("FestivalGameService.getGameInfo", InFestival(), board =>
    {
        board.Fix();
        SendNotification(answer, board);
    });

    private void Refresh(string answer) =>
        Ask<FestivalInfoVO>("FestivalGameService.refreshGame", InFestival(), board => SendNotification(answer, board));

    private void Flip(int index, string answer, Action? failed) => Ask<FestivalFlipVO>(
        "FestivalGameService.playGame",
        new(InFestival()) { ["select"] = Utils.IntToString(index) },
        flip =>
        {
            flip.Fix();
            SendNotification(answer, flip);
        },
        failed);

    private static Dictionary<string, string?> InFestival() => new() { ["gameId"] = Utils.IntToString(festivalId) };
}
