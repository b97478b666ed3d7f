namespace Game.GuildWar.Results;

/// <summary>One honour of a guild and who holds it.</summary>
public sealed class HonourRow : Component
{
    private const int Thousand = 1000;

    public OTA_Texture honourType = null!;
    public Card card = null!;
    public Label playerName = null!;
    public Label honourTip = null!;
    public Label rank = null!;

    public void SetContent(GVGBattleResultHonourVO honour, bool isOwnGuild)
    {
        int score = honour.firstPlayerScore;
        honourType.SetMiscRes("gvg_honour_" + honour.honourType, poolID: AssetPoolId.SMALL_CREST);
        if (honour.firstPlayerLeader >= 1)
            card.setSmallCardId(honour.firstPlayerLeader, isCardId: true);
        else
            card.SetContent(0);
        playerName.Text = string.IsNullOrEmpty(honour.firstPlayerName)
            ? DataStr.getString("gvg.battleMvpResult.text.nonePlayer")
            : honour.firstPlayerName;
        honourTip.Text = DataStr.getString(
            "gvg.battleMvpResult.text.honourTip." + honour.honourType,
            score < Thousand ? Utils.IntToString(score) : Utils.IntToString(score / Thousand) + "k");
        rank.Text = !isOwnGuild ? "" : honour.ownRank == -1 ? "---" : Utils.IntToString(honour.ownRank);
    }
}
