namespace Game.Pvp.Leagues;

public sealed class TournamentHistoryItem : Component
{
    public Label l_name = null!;
    public Sprite bg = null!;

    public TArenaItem data { get; private set; } = new();

    public void SetContent(TArenaItem season)
    {
        data = season;
        l_name.Text = season.seasonname ?? "";
    }

    public void onViewClick() => GetInParents<TournamentHistory>()?.OnViewTournament(this);
}
