namespace Game.Siege.Story;

/// <summary>The rules.</summary>
public sealed class CastleStoryDetails : CastleStoryIntroduction
{
    private const int Tips = 9;

    public Label content = null!;
    public ScrollPanel panel = null!;

    public override void UpdateContent(PlayerInfo player)
    {
        content.Text = string.Join(
            "\n\n", Enumerable.Range(1, Tips)
                .Select(tip => DataStr.getString("castle.intro.tip_0" + Utils.IntToString(tip), CastleNames.VotesToClaim())));
        panel.InvalidateBounds();
        panel.ResetPosition();
    }
}
