namespace Game.Siege.Panels;

/// <summary>The player's clan and siege points, and the time that the season has left. When that is up, the player is sent home.</summary>
public sealed class CastleSiegePvPInfo : Component
{
    public Sprite clanSprite = null!;
    public Label pvpPts = null!;
    public CountDown castleTimer = null!;

    /// <summary>Whether points have yet to fly here.</summary>
    [SetByCode, NotCopied] public Func<bool>? Awaits;

    /// <summary>The points that it shows.</summary>
    public int Points { get; private set; }

    public void SetContent(float leftSecs)
    {
        clanSprite.SpriteName = CastleNames.GetCastleClanSprite(PlayerInfoProxy.GetPlayerInfo()!.kingdom, small: false);
        RefreshLeftTime(leftSecs);
    }

    public void RefreshLeftTime(float leftSecs) =>
        castleTimer.Begin(leftSecs, static _ => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME));

    protected override void Created() => Follow(
        static () => PlayerInfoProxy.GetPlayerInfo()?.pvp ?? 0, points => pvpPts.Text = Utils.IntToString(Points = points), () =>
            Awaits?.Invoke() == true);

    private void OnEmblemClick() => MainContainer.ShowCastleStory();
}
