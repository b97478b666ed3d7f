namespace Game.Events.Forests;

public sealed class MagicForestEntranceView : BaseView
{
    public MagicForestDetailView m_detailPanel = null!;
    public MagicForestSelectorAnimation selector = null!;

    private MagicForestEntranceVO? m_cacheVo;

    /// <summary>The index of the forest in front.</summary>
    public int CurrentSelectForestType { get; private set; }

    public override void InitView() => selector.MoveEvent = index =>
    {
        SoundHelper.PlaySFX(SoundName.FOREST_TURN);
        ForestTypeSelected(index);
    };

    public void SetContent(MagicForestEntranceVO entrance)
    {
        m_cacheVo = entrance;
        ForestTypeSelected(CurrentSelectForestType);
    }

    private void ForestTypeSelected(int index)
    {
        CurrentSelectForestType = index;
        if (m_cacheVo?.config.forest.ElementAtOrDefault(index) is { } forest)
            m_detailPanel.SetContent(forest);
    }

    private void OnArrowClick(int direction) => selector.TurnOnce(direction);

    private void OnHelpClick() =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.MAGICFORESTMEDIATOR);
}
