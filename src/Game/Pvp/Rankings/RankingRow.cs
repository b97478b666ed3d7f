namespace Game.Pvp.Rankings;

/// <summary>A line of any ranking: place, medal, name and score. The look "rankingCells" fills its fields.</summary>
public class RankingRow : Component
{
    private static readonly string[] Medals = ["battle_icon_medal_gold", "battle_icon_medal_silver", "battle_icon_medal_cuprum"];

    public Label l_index = null!;
    public Label l_name = null!;
    public Label l_point = null!;

    /// <summary>The medal.</summary>
    public Sprite icon_index = null!;

    public Sprite bg = null!;

    /// <summary>Lights up the player's own line.</summary>
    public ViewObject ownMark = null!;

    /// <summary>The sprite of a place's medal; null for all but the first three.</summary>
    public static string? MedalOf(int rank) => rank >= 1 && rank <= Medals.Length ? Medals[rank - 1] : null;

    /// <summary>Shows a place with its medal. Without a text it is the number, or a dash for the unranked.</summary>
    public void ShowPlace(int rank, string? text = null)
    {
        l_index.Text = text ?? (rank < 1 ? "[FFFFFF]-[-]" : $"[FFFFFF]{Utils.IntToString(rank)}[-]");
        string? medal = MedalOf(rank);
        icon_index.SetActive(medal != null);
        if (medal != null)
            icon_index.SpriteName = medal;
    }

    /// <summary>Only every other line has a ground.</summary>
    public void NeedShowBg(int index) => bg.Alpha = index % 2 == 0 ? 1 : 0;

    public void MarkAsOwn(bool isOwn) => ownMark.Active = isOwn;

    protected static bool IsPlayer(int uid) => PlayerInfoProxy.GetPlayerInfo()?.uid == Utils.IntToString(uid);

    /// <summary>Opens the player's own profile, or asks for another one's.</summary>
    protected static void OpenProfile(int uid, bool isOwn, int serverId = PlayerInfoProxy.OwnRealm)
    {
        if (isOwn)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_PLAYER_INFO);
        else
            PlayerInfoProxy.Instance?.GetOtherPlayerInfo(Utils.IntToString(uid), serverId);
    }
}
