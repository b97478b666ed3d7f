namespace Game.Siege.Rankings;

/// <summary>The line of a player or of a guild.</summary>
public sealed class CastlePlayerRankingItem : RankingRow
{
    public Label l_realm = null!;
    public PictureButton btn_view = null!;
    public Sprite defaultSpriteIcon = null!;
    public ItemIcon dynamicIcon = null!;

    private ArenaRankingVO? data;
    private CastleGuildRankVO? mGuildRank;

    /// <param name="realm">Below 1 for the player's own.</param>
    public static string GetRealmString(int realm) => RealmInfo.GetWorldName(realm > 0 ? realm : PlayerInfoProxy.GetPlayerInfo()?.worldId ?? 1);

    /// <param name="scoreId">The item that is counted; -1 for none.</param>
    public void SetContent(ArenaRankingVO player, int scoreId)
    {
        (data, mGuildRank) = (player, null);
        Show(player.rank, player.name, player.points, scoreId);
        l_realm.Text = "";
        MarkAsOwn(IsPlayer(player.uid));
    }

    /// <param name="guild">Null shows dashes, for a player without one.</param>
    public void SetGuildRankContent(CastleGuildRankVO? guild, int scoreId)
    {
        (data, mGuildRank) = (null, guild);
        Show(guild?.rank ?? 0, guild == null ? "-" : guild.guildName, guild?.points, scoreId);
        l_realm.Text = GetRealmString(guild?.worldId ?? 0);
        MarkAsOwn(false);
    }

    public void onViewClick()
    {
        if (data is { uid: > 0 } player)
            OpenProfile(player.uid, IsPlayer(player.uid));
        else if (mGuildRank?.guildItem is { } guild)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.NOTIFICATION_GUILD_OPEN_PROFILE, guild);
    }

    private void Show(int rank, string? name, int? points, int scoreId)
    {
        ShowPlace(rank);
        l_name.Text = name ?? "";
        l_point.Text = points is { } known ? Utils.IntToString(known) : "[FFFFFF]-[-]";
        btn_view.isEnabled = points != null;
        defaultSpriteIcon.SetActive(scoreId < 0);
        if (scoreId < 0)
            dynamicIcon.Clear();
        else
            dynamicIcon.ShowItem(scoreId);
    }
}
