namespace Game.Asleep.Login;

/// <summary>Asks the questions of the anti-bot quiz and counts the wrong answers.</summary>
public sealed class AntiCheatProxy(string name) : BaseModuleProxy(name)
{
    /// <summary>Pictures in a row of the sheet: one of each kind.</summary>
    public const int ROW = 6;

    private const int MAX_WRONG_COUNTER = 3;
    private const int Variants = 3;

    private int wrongCount;

    public QuestionVO? CurQuestion { get; private set; }

    /// <summary>Makes a question. Each place shows one of the pictures of its own kind.</summary>
    public void ReqGetQuestion() => GetQuestionHandler(new QuestionVO
    {
        questionType = Dice.Shared.Next(ROW) + 1,
        questionIcons = [.. Enumerable.Range(1, ROW).Select(kind => kind + ROW * Dice.Shared.Next(Variants))],
    });

    /// <param name="place">The place that the player chose, from 1.</param>
    public void ReqAnswer(int place)
    {
        if (place == CurQuestion?.questionType)
        {
            wrongCount = 0;
            SendNotification(ApplicationConstants.ANTI_CHEAT_QUESTION);
        }
        else if (++wrongCount < MAX_WRONG_COUNTER)
        {
            ReqGetQuestion();
        }
        else
        {
            SendNotification(ApplicationConstants.ANTI_CHEAT_QUESTION);
            BanPlayer();
        }
    }

    private void GetQuestionHandler(QuestionVO question)
    {
        CurQuestion = question;
        SendNotification(ApplicationConstants.ANTI_CHEAT_QUESTION, question);
    }

    private void BanPlayer()
    {
        ConfirmationExtension.GetConfirmationVOWithOneButton("anticheat.wrongAnswer")
            .SetOkClickHandler(() => SendNotification(ApplicationFacade.RESTART_GAME))
            .ShowConfirmView();
        Ask<BaseVO>("AntiCheatService.handleAnticheat", []);
    }
}
