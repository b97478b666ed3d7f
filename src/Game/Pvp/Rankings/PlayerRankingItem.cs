namespace Game.Pvp.Rankings;

/// <summary>A player's line in the rankings of arenas, leagues and events.</summary>
public class PlayerRankingItem : RankingRow
{
    public const string Tournament = "tournament";
    public const string CityEvent = "cityEvent";
    public const string WorldBoss = "worldBoss";

    /// <summary>What the world's name leaves of the room for the player's.</summary>
    private const int NameWidthBesideWorld = 145;

    public Label? l_servername;
    public PictureButton btn_view = null!;
    public Sprite defaultSpriteIcon = null!;
    public OTA_Texture dynamicIcon = null!;

    [SetByCode] public ArenaRankingVO? data;

    /// <param name="type">Empty for the arena's ladders.</param>
    /// <param name="scoreItemId">The item that is counted; -1 for none.</param>
    /// <param name="isGlobal">The ranking spans several worlds.</param>
    /// <param name="globalranklimitation">For the player's own row of such a ranking, how many places it has.</param>
    public virtual void SetContent(
        ArenaRankingVO? _data, string? type = "", int scoreItemId = -1, bool isGlobal = false, int globalranklimitation = -1)
    {
        if (_data == null)
            return;

        data = _data;
        bool isBeyond = isGlobal && globalranklimitation > 0 && data.rank > globalranklimitation;
        ShowPlace(data.rank, isBeyond ? $"[FFFFFF]{Utils.IntToString(globalranklimitation)}+[-]" : null);
        l_name.Text = data.name ?? "";
        ShowWorld(isGlobal ? RealmInfo.GetWorldName(data.serverId) : null);
        ShowScore(data, type, scoreItemId);
        MarkAsOwn(IsOwn(data));
    }

    public void onViewClick()
    {
        if (data != null)
            OpenProfile(data.uid, IsOwn(data), data.serverId);
    }

    private static bool IsOwn(ArenaRankingVO entry) => IsPlayer(entry.uid) && entry.serverId == PlayerInfoProxy.GetPlayerInfo()?.worldId;

    private void ShowWorld(string? world)
    {
        if (l_servername == null)
            return;
        l_servername.Text = world ?? "";
        l_name.LineWidth = world == null ? 0 : NameWidthBesideWorld;
        l_name.ShrinkToFit = world != null;
    }

    // Every widget is set each time, for the row may have stood for another kind of entry before.
    private void ShowScore(ArenaRankingVO entry, string? type, int scoreItemId)
    {
        bool showsWins = !string.IsNullOrEmpty(entry.win);
        bool showsScore = showsWins || type != Tournament;
        defaultSpriteIcon.SpriteName = showsWins ? "arena_icon_victory" : "common_might";
        bool isTexture = !showsWins && scoreItemId >= 0 && type is CityEvent or WorldBoss
            && Image_Helper.SetItemTexture(scoreItemId, dynamicIcon, defaultSpriteIcon);

        dynamicIcon.SetActive(isTexture);
        defaultSpriteIcon.SetActive(showsScore && !isTexture);
        l_point.SetActive(showsScore);
        l_point.Text = showsWins ? entry.win! : Utils.IntToString(entry.points);
    }
}
