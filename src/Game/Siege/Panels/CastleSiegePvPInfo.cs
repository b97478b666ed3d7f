namespace Game.Siege.Panels;

/// <summary>The player's clan and siege points, and the time that the season has left. When that is up, the player is sent home.</summary>
public class CastleSiegePvPInfo : Component
{
    public Sprite clanSprite = null!;
    public Label pvpPts = null!;
    public CastleTimer castleTimer = null!;

    /// <summary>The points that it shows.</summary>
    public int Points { get; private set; }

    public void SetContent(float leftSecs)
    {
        clanSprite.SpriteName = CastleNames.GetCastleClanSprite(PlayerInfoProxy.GetPlayerInfo()!.kingdom, small: false);
        RefreshPVP();
        RefreshLeftTime(leftSecs);
    }

    public void RefreshLeftTime(float leftSecs) => castleTimer.Begin("", leftSecs);

    public void RefreshPVP() => SetPvP(PlayerInfoProxy.GetPlayerInfo()!.pvp);

    public void SetPvP(int pvp) => pvpPts.Text = Utils.LongNumber(Points = pvp);

    protected override void Created()
    {
        castleTimer.format = static seconds => Utils.FormatDowncount(seconds, withSeconds: true);
        castleTimer.TimeUp += static () => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);
    }

    private void OnEmblemClick() => MainContainer.ShowCastleStory();
}
