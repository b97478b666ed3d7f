namespace Game.Siege.Story;

/// <summary>The player's clan, what it holds, and its enemies.</summary>
public sealed class CastleStoryBriefIntroduction : CastleStoryIntroduction
{
    private static readonly int[] Clans = [1, 2, 3];

    public Sprite clanIcon = null!;
    public Label clanName = null!;
    public Label castleCount = null!;
    public Label points = null!;
    public Label content = null!;

    public override void UpdateContent(PlayerInfo player)
    {
        clanIcon.SpriteName = CastleNames.GetCastleClanSprite(player.kingdom, small: false);
        clanName.Text = DataStr.getString("castle.intro.kingdom", CastleNames.GetFactionName(player.kingdom));
        Utils.SetLabel(castleCount, CastleSiegeProxy.CastleNumber);
        Utils.SetLabel(points, player.pvp);

        int[] named = [.. Clans, player.kingdom, .. Clans.Where(clan => clan != player.kingdom)];
        content.Text = DataStr.getString("castle.intro.intro", [.. named.Select(CastleNames.GetFactionName)]);
    }
}
