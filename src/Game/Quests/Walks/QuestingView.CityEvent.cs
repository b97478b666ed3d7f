namespace Game.Quests.Walks;

// The score of a city event, and the rewards at its grades.
public partial class QuestingView
{
    /// <summary>What a reply has for a score or rank that it doesn't give.</summary>
    private const int Untold = -1;

    /// <summary>A guest that takes the <see cref="CityEventStanding"/>.</summary>
    public ViewObject? CityEventDetailsView;

    /// <summary>Null outside of city events.</summary>
    private CityEventStanding? standing;

    /// <summary>The grade after the current one, from the step that reached the current one.</summary>
    private (int Score, QuestRewardNewVO Reward)? nextGrade;

    /// <summary>Brings the score panel up to date. True if a grade was reached, whose reward is then on screen.</summary>
    public bool UpdateCityEventStatistic()
    {
        if (standing == null || CityEventDetailsView == null)
            return false;
        QuestGuests.Show(CityEventDetailsView, standing);
        if (nextGrade is not { } next || standing.Score < standing.GradeScore)
            return false;

        var reached = standing;
        standing = standing with { GradeScore = next.Score, GradeReward = next.Reward };
        nextGrade = null;
        if (reached.GradeReward == null)
            return false;
        MainContainer.ShowCityEventScoreReward(reached.GradeReward, reached.GradeScore, reached.ScoreItem, CityEventDetailsView);
        return true;
    }

    private void EnterCityEvent(CityEvent_DynamicQuestEnterData? data)
    {
        CityEventDetailsView?.Active = false;
        nextGrade = null;
        standing = data == null ? null : new CityEventStanding(
            data.scoreId, standing?.Score ?? 0, standing?.Rank ?? 0, data.nextRewardScore, data.nextReward?.FirstOrDefault());
        FollowCityEvent(data);
        UpdateCityEventStatistic();
    }

    private void FollowCityEvent(CityEvent_DynamicQuestEnterData? data)
    {
        nextGrade = null;
        if (data == null || standing == null)
            return;
        standing = standing with
        {
            Score = data.score == Untold ? standing.Score : data.score,
            Rank = data.rank == Untold ? standing.Rank : data.rank,
        };
        if (data.nextReward is [var reward, ..] && data.nextRewardScore != standing.GradeScore)
            nextGrade = (data.nextRewardScore, reward);
    }
}
