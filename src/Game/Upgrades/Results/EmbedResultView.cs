namespace Game.Upgrades.Results;

[StartupView(14, ApplicationFacade.MODULE_EMBED_RESULT, Template = "Views/Upgrades/EmbedResult")]
public sealed class EmbedResultView : UpgradeResultView
{
    public Label labelSpeedPre = null!;
    public Label labelSpeedCur = null!;

    public void SetContent(DeckItemVO vo)
    {
        card.SetDecorator(vo);
        card.TouchToOpenCardProfile = true;
        labelSpeedPre.Text = vo.GetSpeedDesc(-1);
        labelSpeedCur.Text = vo.GetSpeedDesc(0);
    }
}
