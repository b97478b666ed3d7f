namespace Game.Events.Surveys;

/// <summary>An answer.</summary>
/// <param name="redirect">The question that follows it; 0 ends the survey.</param>
/// <param name="content">The key of its text.</param>
public sealed record QuestionnaireEntity(int id, int redirect, string content);
