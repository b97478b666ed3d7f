namespace Game.Events.Alchemy;

public sealed class AlchemyView : BaseView
{
    private const int PER_PAGE_COUNT = 20;
    private const float RowLeft = -457;
    private const float RowHeight = 100;

    public AlchemyFormulaView formularPrefab = null!;
    public ViewObject container = null!;
    public ScrollPanel content = null!;

    private readonly List<AlchemyFormulaView> m_formularViewList = [];

    public override void InitView()
    {
        for (int i = 0; i < PER_PAGE_COUNT; i++)
        {
            var row = formularPrefab.Copy(container, new Vector3(RowLeft, -RowHeight * i, 0));
            row.Index = i;
            row.ComposeClick += ComposeClickHandler;
            m_formularViewList.Add(row);
        }
    }

    public void SetContent(AlchemyVO.EntranceVO entrance, bool resetPage)
    {
        AlchemyVO.FormulaVO[] recipes = [.. entrance.config.Values];
        foreach (var row in m_formularViewList)
        {
            row.SetActive(row.Index < recipes.Length);
            if (row.Index < recipes.Length)
                row.SetContent(recipes[row.Index]);
        }

        content.MarkContent();
        if (resetPage)
            content.ResetPosition();
    }

    private void ComposeClickHandler(int row) => SendMsg(ApplicationConstants.MOUDLE_ALCHEMY_COMPOSE, row);

    private void OnHelpClick() =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.ALCHEMYMEDIATOR);
}
