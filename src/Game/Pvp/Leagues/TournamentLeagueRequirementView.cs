namespace Game.Pvp.Leagues;

/// <summary>What a league asks of those who enter, as a dialog or as a part of the league's screen.</summary>
public sealed class TournamentLeagueRequirementView : Component
{
    private static readonly Vector3 LineScale = new(24, 24, 1);

    public Label? labelTitle;
    public Label? labelDesc;
    public Label labelTemplate = null!;
    public Table table = null!;
    public ScrollPanel dragPanel = null!;
    public bool showMask = true;

    private readonly List<Label> labels = [];

    public void SetTitle(string? title) => labelTitle?.Text = title ?? "";

    public void ShowDialog(List<TournamentLeagueRequirement>? requires, string? description)
    {
        SetActive(true);
        labelDesc?.Text = description ?? "";
        var lines = new List<string>();
        requires?.ForEach(requirement => GDSProxy.Instance.GetTournamentRequirementString(requirement, lines));
        Utils.SetListContent(labelTemplate, table.Object, labels, lines, (_, label, line) => (label.Text, label.LocalScale) = (line, LineScale));
        table.Reposition();
        dragPanel.ResetPosition();
    }

    public void OnCloseClick() => SetActive(false);

    protected override void Enabled() => Cover(true);

    protected override void Disabled() => Cover(false);

    private void Cover(bool isShown)
    {
        if (showMask)
            MainContainer.ShowScreenMask(isShown, owner: this);
    }
}
