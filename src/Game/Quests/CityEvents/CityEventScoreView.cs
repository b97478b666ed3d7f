namespace Game.Quests.CityEvents;

/// <summary>The player's score and rank in a city event and the next reward, beside the areas and during a walk.</summary>
public sealed class CityEventScoreView : Component, IQuestGuest<CityEventStanding>
{
    public ItemIcon YouHaveIconOTATex = null!;
    public Label CurrentCurrencyValue = null!;
    public Label rank = null!;
    public ItemIcon NextRewardCurrencyIconOTATex = null!;
    public Label NextRewardCurrencyValue = null!;
    public CommonReward NextReward = null!;

    public static string RankText(int rank) => rank > 0 ? Utils.IntToString(rank) : "-";

    public void SetContent(CityEventStanding standing)
    {
        CityEventCityDetailsView.SetItemIcon(YouHaveIconOTATex, standing.ScoreItem);
        CityEventCityDetailsView.SetItemIcon(NextRewardCurrencyIconOTATex, standing.ScoreItem);
        Utils.SetLabel(CurrentCurrencyValue, standing.Score);
        rank.Text = RankText(standing.Rank);
        Utils.SetLabel(NextRewardCurrencyValue, Math.Max(standing.GradeScore - standing.Score, 0));
        NextReward.SetActive(standing.GradeReward != null);
        if (standing.GradeReward != null)
            NextReward.SetContentCustomly(standing.GradeReward, showName: true);
    }
}
