namespace Game.Siege.Panels;

/// <summary>Who holds a castle, and how long its state lasts.</summary>
public sealed class CastleInfo : Component
{
    public Sprite clanSprite = null!;

    /// <summary>The panel, lower where there is no guild to name.</summary>
    public Sprite withGuild = null!;

    public Sprite withoutGuild = null!;
    public Label castleName = null!;
    public Label clanName = null!;
    public Label guildName = null!;
    public GuildCrest crest = null!;
    public CountDown stateDesc = null!;
    public TweenScale entrance = null!;

    /// <summary>The state's time has run out while it was shown.</summary>
    public event Action? TimeUp;

    /// <param name="age">The seconds since the record came.</param>
    public void SetContent(CastleBaseInfoVO vo, float age = 0)
    {
        SetActive(true);
        crest.SetActive(vo.guildData != null);
        guildName.SetActive(vo.guildData != null);
        withGuild.SetActive(vo.guildData != null);
        withoutGuild.SetActive(vo.guildData == null);
        if (vo.guildData is { } guild)
        {
            crest.SetContent(guild.crestBaseColor, guild.crestPrimaryColor, guild.crestEmblem, guild.crestStyleId);
            guildName.Text = DataStr.getString("castle.view.occupiedBy", Label.Quote(guild.guildName));
        }

        castleName.Text = CastleNames.GetCastleName(vo.castleId);
        clanName.SetActive(vo.ownClan != 0);
        clanName.Text = DataStr.getString("caslte.view.owner", CastleNames.GetFactionName(vo.ownClan));
        clanSprite.SpriteName = CastleNames.GetCastleClanSprite(vo.ownClan, small: false);

        bool isTimed = (CastleStatus)vo.status is not (CastleStatus.DEFAULT or CastleStatus.COMBAT);
        stateDesc.prefix = CastleNames.GetCastleStateDescription(vo.status) + ":";
        stateDesc.Begin(isTimed ? vo.nextStatusLeftSecs - age : 0, _ => TimeUp?.Invoke());
        ArrangeLines();
        entrance.ResetToStart();
        entrance.PlayForward();
    }

    /// <summary>The lines that are shown stand below each other in the middle of their panel.</summary>
    private void ArrangeLines()
    {
        const float step = 28;

        ViewObject[] lines = [.. new[] { castleName.Object, stateDesc.Object, clanName.Object, guildName.Object }.Where(line => line.Active)];
        var panel = withGuild.Object.Active ? withGuild : withoutGuild;
        float first = panel.LocalPosition.Y + step * (lines.Length - 1) / 2;
        foreach ((int place, var line) in lines.Index())
            line.LocalPosition = line.LocalPosition with { Y = first - step * place };
    }
}
