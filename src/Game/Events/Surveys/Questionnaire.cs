namespace Game.Events.Surveys;

/// <summary>The questions, which the client brings along.</summary>
public static class Questionnaire
{
    private static readonly QuestionVO[] Questions =
    [
        new(1, 20, LocalizationKey.QUESTIONNAIRE_ASK_01,
        [
            new(1, 5, LocalizationKey.QUESTIONNAIRE_ANSWER_01),
            new(2, 2, LocalizationKey.QUESTIONNAIRE_ANSWER_02),
        ]),
        new(2, 30, LocalizationKey.QUESTIONNAIRE_ASK_02,
        [
            new(1, 0, LocalizationKey.QUESTIONNAIRE_ANSWER_03),
            new(2, 3, LocalizationKey.QUESTIONNAIRE_ANSWER_04),
            new(3, 0, LocalizationKey.QUESTIONNAIRE_ANSWER_05),
            new(4, 4, LocalizationKey.QUESTIONNAIRE_ANSWER_06),
        ]),
        new(3, 50, LocalizationKey.QUESTIONNAIRE_ASK_03, []),
        new(4, 50, LocalizationKey.QUESTIONNAIRE_ASK_04, []),
        new(5, 80, LocalizationKey.QUESTIONNAIRE_WELCOMEBACK, []),
    ];

    public static QuestionVO? Find(int qid) => Array.Find(Questions, question => question.qid == qid);

    /// <param name="rewardCount">The gems that answering brings.</param>
    /// <param name="questions">The answers to choose from; none where the player writes, or only closes.</param>
    public sealed record QuestionVO(int qid, int rewardCount, string titleContent, QuestionnaireEntity[] questions);
}
