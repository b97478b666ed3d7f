namespace Game.Events.Surveys;

/// <summary>An answer with its mark. A tap chooses it; only another answer takes the mark away.</summary>
public sealed class ChooseBoxItem : Component
{
    public Label lab_content = null!;
    public ViewObject mark = null!;

    public event Action<QuestionnaireEntity>? OnStateChangeEvent;

    [NotCopied]
    public QuestionnaireEntity? MQuestionnaire { get; private set; }

    public void SetContent(QuestionnaireEntity? answer, bool isChosen)
    {
        MQuestionnaire = answer;
        SetActive(answer != null);
        mark.Active = isChosen;
        if (answer != null)
            lab_content.Text = DataStr.getString(answer.content);
    }

    private void OnAnswerClick() => OnStateChangeEvent?.Invoke(MQuestionnaire!);
}
