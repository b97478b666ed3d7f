namespace Game.Towers.WorldBosses;

/// <summary>The event and the player's standing in it, beside the areas on the world map.</summary>
public sealed class WorldBossDetail : Component, IQuestGuest<AreaListVO>
{
    public Label labelName = null!;
    public Label labelDesc = null!;
    public Label labelCountdown = null!;
    public DownCounting timer = null!;
    public Label myScore = null!;
    public Label myRank = null!;
    public Label guildScore = null!;
    public Label guildRank = null!;

    private AreaListVO data = new();

    public void SetContent(AreaListVO record)
    {
        data = record;
        var details = record.extraCityDetails ?? new();
        labelName.Text = details.name ?? "";
        labelDesc.Text = details.des ?? "";
        timer.timeSecs = details.countdown;
        myScore.Text = Utils.IntToString(details.score);
        myRank.Text = Utils.IntToString(details.rank);
        guildScore.Text = Utils.IntToString(details.guildScore);
        guildRank.Text = Utils.IntToString(details.guildRank);
    }

    protected override void Created() => timer.updateHandler += (_, _) => labelCountdown.Text = timer.GetFormatTimerWithDay();

    private void OnClickRewards() => WorldBossProxy.ShowRanking(data.id);
}
