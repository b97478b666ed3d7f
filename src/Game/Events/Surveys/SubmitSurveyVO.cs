namespace Game.Events.Surveys;

/// <summary>What the player has answered to a question.</summary>
public sealed record SubmitSurveyVO(int qid, int ans, string info);
